/** The keyboard on the screen. In a browser it counts as visible while a text field has the focus. */
export interface KeyboardService {
  isVisible(): boolean;
  dismiss(): void;
  /** Called with the height that it takes, 0 where the computer's own keys are used. Returns the removal of the listener. */
  addShowListener(listener: (height: number) => void): () => void;
  /** Returns the removal of the listener. */
  addHideListener(listener: () => void): () => void;
}
