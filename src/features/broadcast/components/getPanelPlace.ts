interface Room {
  /** The window's. */
  height: number;
  isHorizontalMode: boolean;
  bottomInset: number;
  /** 0 while the keyboard is hidden. */
  keyboardHeight: number;
}

const INPUT_HEIGHT = 54;

/** Where the chat panel may rest, measured from the window's top, and how much of it the bottom bar covers. */
export function getPanelPlace({ height, isHorizontalMode, bottomInset, keyboardHeight }: Room) {
  const edge = isHorizontalMode ? 36 : bottomInset;
  const aboveKeyboard = keyboardHeight ? keyboardHeight - 20 : 0;
  const paddingBottom = bottomInset ? edge + INPUT_HEIGHT + aboveKeyboard : 88;
  const gap = bottomInset ? 12 : 22;
  return { paddingBottom, snapPoints: [height - paddingBottom - gap, height / (isHorizontalMode ? 8 : 3)] };
}
