import { keyboard } from '../keyboard';

/** So much stays free below what has the focus, in pixels: the frame around it. */
const FRAME = 8;

/**
 * Keeps what somebody types in a list in sight when the keyboard makes the list lower, as a phone does. The browser's own
 * way would also move what merely hides its overflow. `getCovered` tells how much lies over the list's end. Returns the
 * removal.
 */
export function followFocus(list: Element, getCovered = () => 0): () => void {
  const observer = new ResizeObserver(() => {
    const focus = document.activeElement;
    if (!focus || !list.contains(focus) || !keyboard.isVisible()) return;
    const { top, bottom } = focus.getBoundingClientRect();
    const view = list.getBoundingClientRect();
    const hidden = bottom + FRAME - (view.bottom - getCovered());
    if (hidden > 0) list.scrollTop += Math.min(hidden, top - view.top);
  });
  observer.observe(list);
  return () => observer.disconnect();
}
