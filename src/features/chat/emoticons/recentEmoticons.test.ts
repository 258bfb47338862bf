import { storage } from '@/platform/storage';
import type { RecentEmoticonEntry } from './RecentEmoticonEntry';
import { addRecentEmoticon, readRecentEmoticons, selectShown } from './recentEmoticons';

const DAY = 24 * 60 * 60 * 1000;
const now = Date.now();

const entry = (value: string, channelId = '', age = 0): RecentEmoticonEntry => ({
  type: channelId ? 'emoticon' : 'emoji',
  value,
  channelId,
  createdAt: new Date(now - age).toISOString(),
});

const valuesOf = (entries: RecentEmoticonEntry[]) => entries.map(({ value }) => value);

beforeEach(async () => {
  jest.spyOn(Date, 'now').mockReturnValue(now);
  await storage.remove('recent_emoticon_list');
});

it('keeps the emoticons of all channels and shows those of one', async () => {
  const stored = [entry('ann.png', 'ann'), entry('gone.png', 'ann'), entry('bob.png', 'bob'), entry('😀')];
  await storage.set('recent_emoticon_list', JSON.stringify(stored));
  const entries = await addRecentEmoticon(entry('😂'));
  expect(valuesOf(selectShown(entries, 'ann', ['ann.png']))).toEqual(['😂', 'ann.png', '😀']);
  expect(valuesOf(await readRecentEmoticons())).toEqual(['😂', 'ann.png', 'gone.png', 'bob.png', '😀']);
});

it('forgets after 30 days, and the oldest of more than 120', async () => {
  const old = [entry('kept', '', 30 * DAY), entry('late', '', 30 * DAY + 1)];
  await storage.set('recent_emoticon_list', JSON.stringify(old));
  expect(valuesOf(await readRecentEmoticons())).toEqual(['kept']);
  // Presses that don't wait for each other, one of them of the same emoji.
  const presses = Array.from({ length: 120 }, (_, place) => entry(`${place}`));
  await Promise.all([...presses, entry('7')].map(addRecentEmoticon));
  const values = valuesOf(await readRecentEmoticons());
  expect([values.length, new Set(values).size, values[0], values.at(-1)]).toEqual([120, 120, '7', '0']);
});

it('starts anew when the stored list can not be read', async () => {
  jest.spyOn(console, 'warn').mockImplementation(() => undefined);
  await storage.set('recent_emoticon_list', '{');
  expect(valuesOf(await addRecentEmoticon(entry('😀')))).toEqual(['😀']);
});
