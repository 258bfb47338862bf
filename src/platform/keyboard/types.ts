/** The keyboard on the screen. In a browser it counts as visible while a text field has the focus. */
export interface KeyboardService {
  isVisible(): boolean;
  dismiss(): void;
  /** Called with the height that it takes, 0 where the computer's own keys are used. Returns the listener's removal. */
  addShowListener(listener: (height: number) => void): () => void;
  /** Returns the listener's removal. */
  addHideListener(listener: () => void): () => void;
}

/** Whether nobody is told how high the keyboard is: a phone's browser makes its window lower instead. */
export type HasHiddenHeight = () => boolean;
