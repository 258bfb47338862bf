/** Returns whether it has dealt with the key; then no other handler is asked. */
export type BackHandler = () => boolean;

/** Android's back key. In a browser it is Escape and the phone frame's button, which play the swipe on an iPhone. */
export interface BackKey {
  /** The handler added last is asked first. Returns its removal. */
  addHandler(handler: BackHandler): () => void;
  /** For what Back does when nobody else wants it: asked after all others, whenever added. Returns its removal. */
  addLastHandler(handler: BackHandler): () => void;
}

/** What the key needs of a navigation container. */
export interface BackTarget {
  canGoBack(): boolean;
  goBack(): void;
  /** Those of the screen in front. */
  getCurrentOptions(): { gestureEnabled?: boolean } | undefined;
}
