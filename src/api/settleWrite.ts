import { useWaitingWrites } from '@/stores/useWaitingWrites';
import type { ApiFailure } from './records/errors';

/** Milliseconds before the first question: a server that still works on the request can't know yet what becomes of it. */
const FIRST_PAUSE = 1000;
const LONGEST_PAUSE = 4000;

interface Write<Answer> {
  send: () => Promise<Answer>;
  /** Asks the server whether it was done: gives the answer that was lost, or nothing when it wasn't. */
  findOut: () => Promise<Answer | undefined>;
}

const isLost = (error: unknown) => !(error as ApiFailure).code;

/**
 * Sends what must not be done twice. A failure without a code says nothing of what became of the request: the server may
 * have done it, and only the answer was lost. Then this lasts until the server has said which, and ends as the request
 * would have. Meanwhile the application says by itself when there is no line.
 *
 * It stands in the mutation's function. A `mutationKey` (of `createMutation` or `useSingleMutation`) keeps the press from
 * working meanwhile, on a screen that was closed and opened again too:
 *
 *     const useRename = createMutation(
 *       (name: string) =>
 *         settleWrite({
 *           send: () => Member.rename(name),
 *           findOut: async () => ((await Member.get()).name === name ? { name } : undefined),
 *         }),
 *       { mutationKey: ['rename'] },
 *     );
 *
 * What `findOut` compares with must be known before the press. A lost question is asked again; a refused one ends the
 * write as refused, so that a refusal which means "done" is caught in `findOut`.
 */
export async function settleWrite<Answer>({ send, findOut }: Write<Answer>): Promise<Answer> {
  try {
    return await send();
  } catch (error) {
    if (!isLost(error)) throw error;
    const answer = await askUntilKnown(findOut);
    if (answer === undefined) throw error;
    return answer;
  }
}

const countWaiting = (change: number) => useWaitingWrites.setState(({ count }) => ({ count: count + change }));

async function askUntilKnown<Answer>(findOut: Write<Answer>['findOut']): Promise<Answer | undefined> {
  let isWaiting = false;
  try {
    for (let pause = FIRST_PAUSE; ; pause = Math.min(pause * 2, LONGEST_PAUSE)) {
      await new Promise((resolve) => setTimeout(resolve, pause));
      try {
        return await findOut();
      } catch (error) {
        if (!isLost(error)) throw error;
        if (!isWaiting) countWaiting(1);
        isWaiting = true;
      }
    }
  } finally {
    if (isWaiting) countWaiting(-1);
  }
}
