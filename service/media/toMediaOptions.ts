/*
 * Answers the questions of the media routes from the world's channels, streams and videos. Without
 * a video number an answer is about the live channel, with one about that recording.
 */
import { loopOf } from '../world/channels';
import { Refusal } from '../world/Refusal';
import { runningStream } from '../world/streams';
import { filmOf, openVideo } from '../world/videos';
import type { World } from '../world/World';
import type { Recordings } from './Recordings';
import type { MediaOptions } from './routes';

/** The world as the media routes ask for it. */
export const toMediaOptions = (world: World, recordings: Recordings): MediaOptions => ({
  recordings,
  streamOf(channelId, vodNo) {
    if (vodNo === undefined) return runningStream(world, channelId)?.idx;
    const video = world.videos.get(vodNo);
    return video && filmOf(world, video).streamIdx;
  },
  isLive: (channelId) => runningStream(world, channelId) !== undefined,
  loopOf(channelId, vodNo) {
    const video = world.videos.get(vodNo ?? 0);
    // A live request looks for video 0, so it reaches the channel's loop only as long as no video
    // has that number.
    return video ? filmOf(world, video).loop : loopOf(world, world.channels.get(channelId)!);
  },
  partOf(vodNo, { key, visitorId }) {
    const video = openVideo(world, vodNo, visitorId, key);
    if (video.isPlaylistBlocked) throw new Refusal('VOD1011');
    // The world counts in milliseconds, a `Part` in seconds.
    return { start: filmOf(world, video).startTime / 1000, duration: video.duration / 1000 };
  },
});
