import { useUserStore } from '@/stores/useUserStore';
import { settleWrite } from '../settleWrite';

/** How many of the latest comments are searched for a new one, since others write at the same time. */
export const LATEST = 100;

interface Written {
  idx: number;
  channelId: string;
  text: string;
}

interface Writing {
  /** The video, post or comment under which the new one stands. */
  target: [kind: 'video' | 'video comment' | 'post' | 'post comment', idx: number];
  text: string;
  /** The highest number among the comments that were there before the press. Later ones have higher numbers. */
  newestIdx: number;
  send: () => Promise<unknown>;
  getLatest: () => Promise<Written[]>;
}

/** Publishes a comment or reply, and never twice: if the answer is lost, the latest ones tell whether it is there. */
export function writeComment({ target, text, newestIdx, send, getLatest }: Writing): Promise<unknown> {
  const ownId = useUserStore.getState().channel?.channelId;
  const isNew = (written: Written) => written.idx > newestIdx && written.channelId === ownId && written.text === text;
  return settleWrite({
    what: [ownId, target, text],
    send,
    findOut: async () => (await getLatest()).find(isNew),
  });
}
