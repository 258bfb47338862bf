import { crowd } from '../world/seed/channels';
import { emoticonSeeds } from '../world/seed/items';
import type { Stream } from '../world/streams';
import { filmOf } from '../world/videos';
import type { Video } from '../world/videos';
import type { KeptChat, World } from '../world/World';
import { hash } from './hash';
import { linesOf, withEmoticon } from './talkLines';

/** A message with its place in the video, in milliseconds. */
type ReplayChat = Pick<KeptChat, 'id' | 'viewerId' | 'nickname' | 'message' | 'level'> & { time: number };

const GAPS = [900, 2300, 5200, 1400, 7600, 3100, 12000, 600, 4300];
const WINDOW = 50;

/**
 * The next messages after a moment of a replay. What was said during the stream is kept; the streams of before the start
 * have the small talk of their regulars instead, the same each time.
 */
export function chatAfter(world: World, video: Video, time: number): ReplayChat[] {
  const { streamIdx, startTime } = filmOf(world, video);
  const stream = world.streams.get(streamIdx ?? 0);
  const chats = stream ? keptChat(world, stream, startTime, video.duration) : smallTalk(world, video);
  const later = chats.filter((chat) => chat.time > time);
  // Messages of the same moment go out together, since the next request asks only for what was said after it.
  const last = later[WINDOW - 1]?.time ?? Infinity;
  return later.filter((chat) => chat.time <= last);
}

function keptChat(world: World, { channelId, startedAt }: Stream, startTime: number, duration: number): ReplayChat[] {
  const start = startedAt + startTime;
  return (world.keptChats.get(channelId) ?? [])
    .filter(({ at }) => at >= start && at <= start + duration)
    .map((chat) => ({ ...chat, time: chat.at - start }));
}

function smallTalk(world: World, { vodNo, channelId, duration, languageCode }: Video): ReplayChat[] {
  const viewers = crowd.filter((id) => id !== channelId);
  const lines = linesOf(languageCode);
  const chats: ReplayChat[] = [];
  for (let time = 1500, index = vodNo; time < duration; time += GAPS[index % GAPS.length]!, index += 1) {
    const line = lines[(index * 7) % lines.length]!;
    const { keyword } = emoticonSeeds[index % emoticonSeeds.length]!;
    const viewerId = viewers[hash(`${vodNo} ${index}`) % viewers.length]!;
    chats.push({
      id: vodNo * 10_000 + chats.length,
      viewerId,
      nickname: world.channels.get(viewerId)!.nickname,
      message: withEmoticon(line, keyword),
      level: 0,
      time,
    });
  }
  return chats;
}
