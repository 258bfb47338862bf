import { hashKey } from '@tanstack/react-query';
import { useUserStore } from '@/stores/useUserStore';
import { settleWrite } from '../settleWrite';

/** How many of the latest comments are searched for a new one, since others write at the same time. */
const LATEST = 100;
/** How many comments are read to find the newest one: a pinned comment may stand before it. */
const NEWEST = 2;

interface Written {
  idx: number;
  channelId: string;
  text?: string;
}

interface Writing {
  /** The video, post or comment under which the new one stands. */
  target: [kind: 'video' | 'video comment' | 'post' | 'post comment', idx: number];
  text: string;
  send: () => Promise<unknown>;
  getLatest: (limit: number) => Promise<Written[]>;
}

/** The comments that are on their way to the server, each with its answer. */
const unanswered = new Map<string, Promise<unknown>>();

/**
 * Publishes a comment or reply, and never twice: if the answer is lost, the latest ones tell whether it is there. Until
 * it is answered, a further press for the same one waits for the same answer.
 */
export function writeComment({ target, text, send, getLatest }: Writing): Promise<unknown> {
  const ownId = useUserStore.getState().channel?.channelId;
  const what = [ownId, target, text];
  const key = hashKey(what);
  const earlier = unanswered.get(key);
  if (earlier) return earlier;
  const answer = settleWrite({
    what,
    look: async () => Math.max(0, ...(await getLatest(NEWEST)).map(({ idx }) => idx)),
    send,
    findOut: async (newest) =>
      (await getLatest(LATEST)).find(
        (written) => written.idx > newest && written.channelId === ownId && written.text === text,
      ),
  }).finally(() => unanswered.delete(key));
  unanswered.set(key, answer);
  return answer;
}
