/*
 * The browser's own Back: its arrow, Alt+Left, a mouse's side button, a trackpad's swipe. A page hears of it only when it
 * leads from one entry of the history to another within the page, and browsers skip entries that were made without a
 * press. So the first press makes some, and whoever puts a Back to use returns to the last of them.
 */

/** One would do, if no Back ever came before the return from the last. */
const ENTRIES = 3;

const { history } = window;

/** How many entries lie between the page's first one and this one. */
const readPlace = () => Number(history.state) || 0;

let place = readPlace();
let { length } = history;

/** Calls the listener at each press in this page. What a script presses is none to a browser. */
export function onPress(listener: () => void): void {
  const notice = (event: MouseEvent | KeyboardEvent) => {
    const isPress = !('key' in event) || event.key === 'Enter' || event.key === ' ';
    if (isPress && event.isTrusted) listener();
  };
  window.addEventListener('click', notice, { capture: true });
  window.addEventListener('keydown', notice, { capture: true });
}

/** To be called at each press, in the tab's own page. */
export function makeEntries(): void {
  // A page within this one may have put its own on top, which lead nowhere once it has gone.
  if (place >= ENTRIES && history.length === length) return;
  do history.pushState(++place, '');
  while (place < ENTRIES);
  length = history.length;
}

/** Calls the listener at each Back. If it finds nothing to go back from, and returns false, the page is left. */
export function onBrowserBack(listener: () => boolean): void {
  window.addEventListener('popstate', () => {
    const last = place;
    place = readPlace();
    if (place < last) history.go(listener() ? last - place : -place - 1);
  });
  // The browser may have kept the page that was left, to show it again as it was.
  window.addEventListener('pageshow', () => {
    place = readPlace();
  });
}
