import { useUserStore } from '@/stores/useUserStore';
import { settleWrite } from '../settleWrite';

/** How many of the latest comments are searched for a new one, since others write at the same time. */
const LATEST = 100;
/** How many comments are read to find the newest one: a pinned comment may stand before it. */
const NEWEST = 2;

interface Written {
  idx: number;
  channelId: string;
  text: string;
}

interface Writing {
  /** The video, post or comment under which the new one stands. */
  target: [kind: 'video' | 'video comment' | 'post' | 'post comment', idx: number];
  text: string;
  send: () => Promise<unknown>;
  getLatest: (limit: number) => Promise<Written[]>;
}

/** Publishes a comment or reply, and never twice: if the answer is lost, the latest ones tell whether it is there. */
export function writeComment({ target, text, send, getLatest }: Writing): Promise<unknown> {
  const ownId = useUserStore.getState().channel?.channelId;
  return settleWrite({
    what: [ownId, target, text],
    look: async () => Math.max(0, ...(await getLatest(NEWEST)).map(({ idx }) => idx)),
    send,
    findOut: async (newest) =>
      (await getLatest(LATEST)).find(
        (written) => written.idx > newest && written.channelId === ownId && written.text === text,
      ),
  });
}
