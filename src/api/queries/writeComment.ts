import { useUserStore } from '@/stores/useUserStore';
import { settleWrite } from '../settleWrite';

/** So many of the latest are looked through, since others write at the same time. */
export const LATEST = 100;

interface Written {
  idx: number;
  channelId: string;
  text: string;
}

interface Writing {
  /** The video, post or comment that it stands under. */
  target: [kind: 'video' | 'video comment' | 'post' | 'post comment', idx: number];
  text: string;
  /** The newest number that was there before the press. Later ones are higher. */
  newestIdx: number;
  send: () => Promise<unknown>;
  getLatest: () => Promise<Written[]>;
}

/** Publishes once, also when the answer is lost: the latest ones then tell whether the new one is among them. */
export function writeComment({ target, text, newestIdx, send, getLatest }: Writing): Promise<unknown> {
  const ownId = useUserStore.getState().channel?.channelId;
  const isNew = (written: Written) => written.idx > newestIdx && written.channelId === ownId && written.text === text;
  return settleWrite({
    what: [ownId, target, text],
    send,
    findOut: async () => (await getLatest()).find(isNew),
  });
}
