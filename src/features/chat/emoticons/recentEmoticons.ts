import { createSequence } from '@/platform/sequence';
import { storage } from '@/platform/storage';
import type { RecentEmoticonEntry } from './RecentEmoticonEntry';

const KEY = 'recent_emoticon_list';
const MAX_KEPT = 120;
const MAX_SHOWN = 30;
const LIFE = 30 * 24 * 60 * 60 * 1000;

const isEntry = (value: unknown): value is RecentEmoticonEntry =>
  typeof value === 'object' && value !== null && 'value' in value && 'createdAt' in value;

function parse(text: string | null): RecentEmoticonEntry[] {
  try {
    const list: unknown = JSON.parse(text ?? '[]');
    return Array.isArray(list) ? list.filter(isEntry) : [];
  } catch (error) {
    console.warn('recent emoticons', error);
    return [];
  }
}

/** What was pressed in the last 30 days on all channels, newest first. */
export async function readRecentEmoticons(): Promise<RecentEmoticonEntry[]> {
  const entries = parse(await storage.get(KEY));
  return entries.filter(({ createdAt }) => Date.now() - Date.parse(createdAt) <= LIFE);
}

/** Quick presses are stored one after the other, so that none overwrites the one before. */
const inTurn = createSequence();

/** Puts a press in front of the stored ones and tells the new list. */
export const addRecentEmoticon = (entry: RecentEmoticonEntry): Promise<RecentEmoticonEntry[]> =>
  inTurn(async () => {
    const others = (await readRecentEmoticons()).filter(({ value }) => value !== entry.value);
    const entries = [entry, ...others].slice(0, MAX_KEPT);
    await storage.set(KEY, JSON.stringify(entries));
    return entries;
  });

/** Emoji are shown everywhere, an emoticon where it comes from and as long as it is offered there. */
export const selectShown = (entries: RecentEmoticonEntry[], channelId: string, offered: string[]) =>
  entries
    .filter((entry) => entry.type === 'emoji' || (entry.channelId === channelId && offered.includes(entry.value)))
    .slice(0, MAX_SHOWN);
