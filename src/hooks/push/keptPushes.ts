import type { PushMessage } from '@/platform/messaging/types';
import { storage } from '@/platform/storage';

const PREFIX = 'pushActionId-';
const LONGEST_STAY = 7 * 24 * 60 * 60 * 1000;

let latest = 0;

/** A press id contains the time, which tells how old its notification is. No two notifications get the same id. */
export function createPressId(): string {
  latest = Math.max(Date.now(), latest + 1);
  return PREFIX + latest;
}

/**
 * Messages that arrived in the background, by the press id of their notification: when a press starts the application,
 * its id may be all that is left of the notification.
 */
export const keptPushes = {
  keep: (pressId: string, message: PushMessage) => storage.set(pressId, JSON.stringify(message)),

  async take(pressId: string): Promise<PushMessage | null> {
    const text = await storage.get(pressId);
    await storage.remove(pressId);
    return text ? JSON.parse(text) : null;
  },

  /** Forgets messages whose notifications are older than a week, since nobody presses those any more. */
  async removeOld() {
    const isOld = (key: string) =>
      key.startsWith(PREFIX) && Number(key.slice(PREFIX.length)) < Date.now() - LONGEST_STAY;
    const old = (await storage.getAllKeys()).filter(isOld);
    if (old.length > 0) await storage.multiRemove(old);
  },
};
