import { useUserStore } from '@/stores/useUserStore';
import { settleWrite } from '../settleWrite';

/** So many of the latest are looked through, since others write at the same time. */
const LATEST = 100;
/** Among the first two is the newest: a comment that is pinned stands before it. */
const NEWEST = 2;

interface Written {
  idx: number;
  channelId: string;
  text: string;
}

interface Writing {
  /** The video, post or comment that it stands under. */
  target: [kind: 'video' | 'video comment' | 'post' | 'post comment', idx: number];
  text: string;
  send: () => Promise<unknown>;
  getLatest: (limit: number) => Promise<Written[]>;
}

/** Publishes once, also when the answer is lost: the latest ones then tell whether the new one is among them. */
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
