interface OpenSheet {
  /** It still moves out of sight. */
  isLeaving: () => boolean;
  close: () => void;
}

/** The latest stands last. */
const openSheets: OpenSheet[] = [];

/** Returns the sheet's removal. */
export function addOpenSheet(sheet: OpenSheet) {
  openSheets.push(sheet);
  return () => void openSheets.splice(openSheets.indexOf(sheet), 1);
}

/** Returns whether there was one to close. */
export function closeTopSheet(): boolean {
  const top = openSheets.findLast((sheet) => !sheet.isLeaving());
  top?.close();
  return top !== undefined;
}
