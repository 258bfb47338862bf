import { startStream } from '../streams';
import { addVideo } from '../videos';
import type { World } from '../World';
import { channelSeeds } from './channels';
import { allCategories } from './moreCategories';
import { DAY, HOUR, MINUTE } from '../times';
import { videoSeeds } from './videos';

/** Categories, the streams that run and those of the last days, and the videos. */
export function seedContent(world: World) {
  const tagNames = [...new Set(allCategories.flatMap(({ tags }) => tags))];
  for (const { tags, followers, colours: _, hasApplication = false, ...category } of allCategories) {
    const own = tags.map((tag) => ({ idx: tagNames.indexOf(tag) + 1, name: tag }));
    world.categories.set(category.idx, { ...category, tags: own, otherFollowers: followers, hasApplication });
  }

  for (const { channelId, stream } of channelSeeds) {
    if (!stream) continue;
    const { categoryIdx, viewers: usualViewers, likes: otherLikes, minutesAgo } = stream;
    for (const [daysAgo, pastCategory] of [12, 5, 2].map((days) => [days, days === 5 ? 1 : categoryIdx] as const)) {
      const startedAt = world.now() - daysAgo * DAY;
      const endedAt = startedAt + 2.5 * HOUR;
      startStream(world, channelId, { categoryIdx: pastCategory, startedAt, endedAt, usualViewers });
    }
    startStream(world, channelId, { startedAt: world.now() - minutesAgo * MINUTE, usualViewers, otherLikes });
  }

  for (const { minutesLong, daysAgo, likes, ...seed } of videoSeeds) {
    const { language, region } = channelSeeds.find(({ channelId }) => channelId === seed.channelId)!;
    addVideo(world, {
      ...seed,
      duration: minutesLong * MINUTE,
      createdAt: world.now() - daysAgo * DAY,
      otherLikes: likes,
      languageCode: language,
      regionCode: region,
      picture: `/pictures/video/${seed.vodNo}.webp`,
    });
  }
}
