let ending: AbortSignal | undefined;

/**
 * What `ask` reads from the server is given up when the signal says so, and nobody has to hand the signal down to the
 * client. This holds for the requests that go out before `ask` waits for something; a write always goes on.
 */
export function readUntil<Answer>(signal: AbortSignal, ask: () => Answer): Answer {
  const outer = ending;
  ending = signal;
  try {
    return ask();
  } finally {
    ending = outer;
  }
}

/** The signal of the `readUntil` that is running. A request has to read it when it is made, before another one runs. */
export const getReadingEnd = () => ending;
