import type { ApiFailure } from './records/errors';

/** So many milliseconds between two questions: a server that still works on a request can't know yet what becomes of it. */
const QUESTION_INTERVAL = 1000;

interface Write<Answer> {
  send: () => Promise<Answer>;
  /**
   * Asks the server what became of the request: gives the answer that was lost, or nothing when it wasn't done. It fails
   * while there is no line, and is then asked again.
   */
  findOut: () => Promise<Answer | undefined>;
  /** There is no line to ask on. */
  onNoLine?: () => void;
}

const isLost = (error: unknown) => !(error as ApiFailure).code;

/**
 * Sends what must not be done twice. A failure without a code says nothing of what became of the request: the server may
 * have done it, and only the answer was lost. Then this waits until the server has said which, and ends as the request
 * would have. As long as it runs, nothing may be sent anew.
 */
export async function settleWrite<Answer>({ send, findOut, onNoLine }: Write<Answer>): Promise<Answer> {
  try {
    return await send();
  } catch (error) {
    if (!isLost(error)) throw error;
    const answer = await askUntilKnown(findOut, onNoLine);
    if (answer === undefined) throw error;
    return answer;
  }
}

async function askUntilKnown<Answer>(findOut: Write<Answer>['findOut'], onNoLine?: () => void) {
  for (let isFirst = true; ; isFirst = false) {
    await new Promise((resolve) => setTimeout(resolve, QUESTION_INTERVAL));
    try {
      return await findOut();
    } catch (error) {
      if (!isLost(error)) throw error;
      if (isFirst) onNoLine?.();
    }
  }
}
