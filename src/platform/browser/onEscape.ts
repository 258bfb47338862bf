import { isWordKey } from './isWordKey';

const capture = { capture: true };

/**
 * Calls the listener when the Escape key is let go, unless it cancelled a word or closed a menu of the browser. Of the
 * latter the page hears only that the key is held and let go. Then nobody else may take that for a press either.
 */
export function onEscape(listener: () => void): void {
  let isDown = false;

  // Text fields keep to themselves that the key went down, so this is heard before them.
  const noticeDown = (event: KeyboardEvent) => {
    if (event.key === 'Escape' && !event.repeat) isDown = !isWordKey(event);
  };
  const noticeUp = (event: KeyboardEvent) => {
    if (event.key !== 'Escape') return;
    if (!isDown) event.stopImmediatePropagation();
    isDown = false;
  };
  window.addEventListener('keydown', noticeDown, capture);
  window.addEventListener('keyup', noticeUp, capture);
  window.addEventListener('keyup', ({ key }) => key === 'Escape' && listener());
}
