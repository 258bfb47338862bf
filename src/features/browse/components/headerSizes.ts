/** Of the title bar above the home pages. */
export const TITLE_BAR_HEIGHT = 52;

/** Of the tabs below it, which members have. */
export const TAB_BAR_HEIGHT = 36;
