import type { Room } from './Room';
import { linesOf } from './talkLines';
import type { RelayWorld } from './world';

const STEP = 20;

export interface FloodOptions {
  channelId: string;
  perSecond: number;
  seconds: number;
}

/**
 * Fills a room with numbered chats of its regulars, past all rules and without other small talk. The count follows the
 * clock, so a late timer is made up for. Ends early when nobody listens any more; resolves with the number of chats.
 */
export function flood(room: Room, world: RelayWorld, { perSecond, seconds }: FloodOptions): Promise<number> {
  const { viewerIds, language, emoticons } = world.regulars(room.channelId);
  const authors = [room.channelId, ...viewerIds].map((viewerId) => room.viewerInfo(viewerId));
  const lines = linesOf(language);
  const total = perSecond * seconds;
  const start = performance.now();
  let count = 0;
  room.smallTalk.stop();
  return new Promise((resolve) => {
    const timer = setInterval(() => {
      const due = Math.min(total, Math.floor(((performance.now() - start) / 1000) * perSecond));
      for (; count < due; count += 1) {
        const keyword = emoticons[count % (emoticons.length * 3 || 1)];
        const text = `${lines[count % lines.length]} #${count + 1}${keyword ? ` {:${keyword}:}` : ''}`;
        room.say(authors[count % authors.length]!, text);
      }
      if (count < total && room.sessions.size) return;
      clearInterval(timer);
      if (room.sessions.size) room.smallTalk.start();
      resolve(count);
    }, STEP);
  });
}
