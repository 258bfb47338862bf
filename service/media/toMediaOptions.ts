import { Refusal } from '../world/Refusal';
import { allCategories } from '../world/seed/moreCategories';
import { runningStream } from '../world/streams';
import { filmOf } from '../world/videos';
import type { World } from '../world/World';
import { loops } from './loops';
import type { Recordings } from './Recordings';
import type { MediaOptions } from './routes';

/** The world as the media routes ask for it. */
export const toMediaOptions = (world: World, recordings: Recordings): MediaOptions => ({
  recordings,
  streamOf(channelId, vodNo) {
    if (vodNo === undefined) return runningStream(world, channelId)?.idx;
    const video = world.videos.get(vodNo);
    return video && filmOf(video).streamIdx;
  },
  isLive: (channelId) => runningStream(world, channelId) !== undefined,
  loopOf(channelId, vodNo) {
    const video = world.videos.get(vodNo ?? 0);
    const { categoryIdx } = video ? filmOf(video) : world.channels.get(channelId)!.announcement;
    const scene = allCategories.find(({ idx }) => idx === categoryIdx)?.scene;
    return loops.find((loop) => loop === scene) ?? loops[categoryIdx % loops.length]!;
  },
  partOf(vodNo) {
    const video = world.videos.get(vodNo);
    if (video?.isPlaylistBlocked) throw new Refusal('VOD1011');
    if (video?.refusal) throw new Refusal(video.refusal);
    if (!video) return undefined;
    const start = filmOf(video).startTime / 1000;
    return { start, end: start + video.duration / 1000 };
  },
});
