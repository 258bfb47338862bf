/**
 * Keeps the Escape key for an open dialog of the played system, wherever the focus is. Otherwise the page would take it
 * for the back key, and the browser would close the dialog by itself. `onPress` may close it instead.
 */
export function keepEscape(signal: AbortSignal, onPress?: () => void) {
  const keep = (event: KeyboardEvent) => {
    if (event.key !== 'Escape') return;
    event.preventDefault();
    event.stopPropagation();
    if (event.type === 'keyup') onPress?.();
  };
  for (const type of ['keydown', 'keyup'] as const) {
    window.addEventListener(type, keep, { capture: true, signal });
  }
}
