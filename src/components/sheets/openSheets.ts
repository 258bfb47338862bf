type Close = () => void;

/** The functions that close the open sheets. That of the latest sheet stands last. */
const openSheets = new Set<Close>();

const listeners = new Set<() => void>();

/** Hears of all that opens over a screen: sheets, layers and notices. Returns the removal of the listener. */
export function onSheetOpening(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

/** Returns the sheet's removal, which is due as soon as it leaves. */
export function addOpenSheet(close: Close) {
  openSheets.add(close);
  listeners.forEach((listener) => listener());
  return () => void openSheets.delete(close);
}

export const hasOpenSheet = () => openSheets.size > 0;

/** Closes the sheet that was opened last. Returns whether there was one. */
export function closeTopSheet(): boolean {
  const close = [...openSheets].at(-1);
  if (!close) return false;
  // A second press may come before the sheet has set out to leave.
  openSheets.delete(close);
  close();
  return true;
}
