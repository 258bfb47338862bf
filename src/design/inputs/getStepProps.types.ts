export interface Steps {
  /** The value between `min` and `max`. A screen reader says `text` for it. */
  now: number;
  min: number;
  max: number;
  text: string;
  /** Moves the value one step on (1) or back (-1). */
  onStep: (direction: 1 | -1) => void;
}
