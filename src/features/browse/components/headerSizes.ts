/** The height of the title bar of the Home tab. */
export const TITLE_BAR_HEIGHT = 52;

/** The height of the tabs below the title bar, which members have. */
export const TAB_BAR_HEIGHT = 36;
