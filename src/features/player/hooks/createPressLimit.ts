interface Limit {
  presses: number;
  /** Milliseconds in which so many presses are too many. */
  within: number;
  /** Milliseconds for which nothing goes through then. */
  pause: number;
}

/** Tells of each press whether it goes through. The last one allowed begins the pause. */
export function createPressLimit({ presses, within, pause }: Limit) {
  let first = -Infinity;
  let count = 0;
  let closedUntil = -Infinity;

  return (now: number): boolean => {
    if (now < closedUntil) return false;
    if (now - first >= within) {
      first = now;
      count = 0;
    }
    count += 1;
    if (count === presses) {
      closedUntil = now + pause;
      first = -Infinity;
    }
    return true;
  };
}
