/**
 * For a dialog of the played system, wherever the focus is: the page would take the key for "back", and the browser
 * would close the dialog by itself. `onPress` may do so instead.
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
