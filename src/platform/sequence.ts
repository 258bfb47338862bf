/**
 * Runs tasks one after the other in the order of the calls, however long each takes; a failed one stops nobody. Not for
 * tasks that may wait for each other.
 */
export function createSequence() {
  let last: Promise<unknown> = Promise.resolve();
  return <Result>(task: () => Promise<Result>): Promise<Result> => {
    const result = last.then(task);
    last = result.catch(() => undefined);
    return result;
  };
}
