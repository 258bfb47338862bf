interface Room {
  /** The window's. */
  height: number;
  isHorizontalMode: boolean;
  bottomInset: number;
  /** What the keyboard covers of the window. */
  keyboardHeight: number;
  /** The emoticons are open in place of the keyboard. They stand below bar and panel, and need no room here. */
  hasEmoticons: boolean;
}

const INPUT_HEIGHT = 54;

/** Between the bottom bar and the keyboard or the emoticons. */
const KEYBOARD_MARGIN = 12;

/** What is left free below the bottom bar. */
function getMarginBottom({ isHorizontalMode, bottomInset, keyboardHeight, hasEmoticons }: Room) {
  if (keyboardHeight || hasEmoticons) return keyboardHeight + KEYBOARD_MARGIN;
  if (!bottomInset) return 34;
  return isHorizontalMode ? 36 : bottomInset;
}

/**
 * Where the bottom bar stands, and where the chat panel may rest, measured from the window's top. The bar covers the
 * panel's lower end, which its padding leaves free.
 */
export function getPanelPlace(room: Room) {
  const { height, isHorizontalMode, bottomInset } = room;
  const marginBottom = getMarginBottom(room);
  const paddingBottom = marginBottom + INPUT_HEIGHT;
  const gap = bottomInset ? 12 : 22;
  return {
    marginBottom,
    paddingBottom,
    snapPoints: [height - paddingBottom - gap, height / (isHorizontalMode ? 8 : 3)],
  };
}
