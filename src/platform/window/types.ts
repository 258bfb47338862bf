export interface Size {
  width: number;
  height: number;
}

/** Sizes in layout units. */
export interface WindowSize {
  /** The part of the screen that belongs to the application. The keyboard lies over it. */
  get(): Size;
  /** The whole screen, turned as the window is. */
  getScreen(): Size;
  /** Called after each change. Returns the removal of the listener. */
  addListener(listener: (size: Size) => void): () => void;
}
