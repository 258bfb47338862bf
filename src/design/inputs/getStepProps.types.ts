export interface Steps {
  /** The place between `min` and `max`, and how it is said. */
  now: number;
  min: number;
  max: number;
  text: string;
  /** Moves the place a little on, or back. */
  onStep: (direction: 1 | -1) => void;
}
