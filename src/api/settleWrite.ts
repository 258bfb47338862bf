import { hashKey } from '@tanstack/react-query';
import { useWaitingWrites } from '@/stores/useWaitingWrites';
import { getSender } from './http/replaceToken';
import type { ApiFailure } from './records/errors';

/** Milliseconds before asking whether the request was done: a server that still works on it says no at first. */
const PAUSES = [1000, 2000];
/** Milliseconds before a lost question is asked again; twice as many each time. */
const FIRST_RETRY = 1000;
const LAST_RETRY = 4000;
/** For so many milliseconds a request that wasn't done when last asked may still be done by a slow server. */
const DOUBT_TIME = 120_000;

interface Write<Answer, Before> {
  /** Says what is sent, in words and numbers, to recognise a second press for the very same. */
  what?: readonly unknown[];
  /** Asks for what `findOut` compares with, before anything is sent. */
  look?: () => Promise<Before>;
  send: () => Promise<Answer>;
  /** Asks the server whether the request was done. Gives the answer that was lost, or nothing when it wasn't done. */
  findOut: (before: Before) => Promise<Answer | undefined>;
}

const isUnanswered = (error: unknown) => !(error as ApiFailure).code;

/**
 * Sends a request that must not be done twice. An error without a `code` means that no answer came, though the server
 * may have done the request. Then `findOut` asks the server, and this ends as the request itself would have. While the
 * server can't be reached, the application shows a notice by itself.
 *
 * Call it in the mutation's function. A `mutationKey` (of `createMutation` or `useSingleMutation`) blocks further
 * presses meanwhile, also when the screen was closed and opened again:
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
 * If the answer to `findOut` is lost it is called again. If the server refuses it the write ends as refused, so `findOut`
 * has to catch a refusal that means "done". Nothing is sent if the member has changed the channel since the press.
 *
 * With `what`, a second press for the same first asks once more about the earlier request, which had failed: a slow
 * server may have done it since, and then nothing is sent.
 */
export async function settleWrite<Answer, Before = unknown>({
  what,
  look,
  send,
  findOut,
}: Write<Answer, Before>): Promise<Answer> {
  const sender = getSender();
  const key = what && hashKey(what);
  const late = key && (await askForEarlier<Answer>(key));
  if (late) return late;
  const before = (await look?.()) as Before;
  if (getSender() !== sender) throw new Error('Begun through another channel');
  const ask = () => findOut(before);
  try {
    return await send();
  } catch (error) {
    if (!isUnanswered(error)) throw error;
    const answer = await askAfterLoss(ask);
    if (answer !== undefined) return answer;
    if (key) doubts.set(key, { ask, end: Date.now() + DOUBT_TIME });
    throw error;
  }
}

type Question<Answer> = () => Promise<Answer | undefined>;

/** Failed requests that a slow server may still do, by their `what`. */
const doubts = new Map<string, { ask: Question<unknown>; end: number }>();

async function askForEarlier<Answer>(key: string): Promise<Answer | undefined> {
  const doubt = doubts.get(key);
  const answer = doubt && Date.now() < doubt.end ? await askUntilAnswered(doubt.ask) : undefined;
  doubts.delete(key);
  return answer as Answer | undefined;
}

async function askAfterLoss<Answer>(ask: Question<Answer>): Promise<Answer | undefined> {
  for (const pause of PAUSES) {
    await wait(pause);
    const answer = await askUntilAnswered(ask);
    if (answer !== undefined) return answer;
  }
  return undefined;
}

const wait = (milliseconds: number) => new Promise((resolve) => setTimeout(resolve, milliseconds));

const countWaiting = (change: number) => useWaitingWrites.setState(({ count }) => ({ count: count + change }));

async function askUntilAnswered<Answer>(ask: Question<Answer>): Promise<Answer | undefined> {
  let isWaiting = false;
  try {
    for (let pause = FIRST_RETRY; ; pause = Math.min(pause * 2, LAST_RETRY)) {
      try {
        return await ask();
      } catch (error) {
        if (!isUnanswered(error)) throw error;
        if (!isWaiting) countWaiting(1);
        isWaiting = true;
      }
      await wait(pause);
    }
  } finally {
    if (isWaiting) countWaiting(-1);
  }
}
