import { startStream } from '../streams';
import type { World } from '../World';

/** Every replay was a stream once, which counts in what its channel has streamed so far. */
export function seedPastStreams(world: World) {
  for (const { channelId, categoryIdx, fileType, createdAt, duration, views } of world.videos.values()) {
    if (fileType !== 'replay') continue;
    const usualViewers = Math.round(views / 3);
    startStream(world, channelId, { categoryIdx, startedAt: createdAt - duration, endedAt: createdAt, usualViewers });
  }
}
