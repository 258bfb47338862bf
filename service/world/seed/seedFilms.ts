import type { World } from '../World';
import { filmSeeds, toAddress, toFilmName } from './pictures';

/** Whoever opens a stream or a video sees more of what its picture shows. */
export function seedFilms(world: World) {
  const loops = new Map(filmSeeds.map((seed) => [toAddress(seed), toFilmName(seed)]));
  for (const channel of world.channels.values()) channel.loop = loops.get(channel.cover ?? '');
  for (const video of world.videos.values()) {
    const loop = loops.get(video.picture ?? '');
    if (loop) video.film = { loop, startTime: 0 };
  }
}
