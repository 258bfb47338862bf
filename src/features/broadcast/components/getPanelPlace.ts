interface Room {
  /** The window's. */
  height: number;
  isHorizontalMode: boolean;
  bottomInset: number;
  /** What the keyboard covers of the window; 0 where the window has made room for it. */
  keyboardHeight: number;
  /** On its side the window has made room for the keyboard: there is hardly any left. */
  isCramped: boolean;
}

const INPUT_HEIGHT = 54;

/** Between the bottom bar and the keyboard. */
export const KEYBOARD_MARGIN = 12;

/** Where the chat panel may rest, measured from the window's top, and how much of it the bottom bar covers. */
export function getPanelPlace({ height, isHorizontalMode, bottomInset, keyboardHeight, isCramped }: Room) {
  const edge = isHorizontalMode ? 36 : bottomInset;
  const aboveKeyboard = keyboardHeight ? keyboardHeight - 20 : 0;
  const beneath = bottomInset ? edge + INPUT_HEIGHT + aboveKeyboard : 88;
  const paddingBottom = isCramped ? KEYBOARD_MARGIN + INPUT_HEIGHT : beneath;
  const gap = bottomInset ? 12 : 22;
  return { paddingBottom, snapPoints: [height - paddingBottom - gap, height / (isHorizontalMode ? 8 : 3)] };
}
