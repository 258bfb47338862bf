import type { Channel } from '../channels';
import { addPost, postsOf } from '../posts';
import { DAY, MINUTE } from '../times';
import { addVideo } from '../videos';
import type { World } from '../World';
import { channelSeeds } from './channels';
import type { ChannelSeed } from './channels';
import type { Random } from './createRandom';
import { allCategories } from './moreCategories';
import { moreChannels } from './moreChannels';
import { pictureSeeds } from './pictures';
import { seedComments } from './seedCommunity';
import { voices } from './voices';

/** One channel has enough videos for three pages; the others have two more than were told by hand. */
const MANY_VIDEOS = { channelId: 'ann', count: 21 };

/** Below this an own picture would stand too often on one page. */
const ENOUGH_PICTURES = 3;

/** Fills in whatever a channel's page still lacks: introduction, links, videos, a post with a picture and comments. */
export function seedPages(world: World, random: Random) {
  for (const { channelId, language } of [...channelSeeds, ...moreChannels]) {
    const channel = world.channels.get(channelId)!;
    channel.message ||= voices[language].about;
    if (!channel.socialLinks.length) {
      channel.socialLinks = [{ socialPlatform: 'OTHER', socialLink: `https://example.com/${channelId}` }];
    }
    seedVideos(world, channel, language, random);
    if (!postsOf(world, channelId, 'latest').some(({ picture }) => picture)) seedPosts(world, channel, language, random);
  }
}

function seedVideos(world: World, channel: Channel, language: ChannelSeed['language'], random: Random) {
  const { channelId, announcement } = channel;
  const { idx: categoryIdx, name } = allCategories.find(({ idx }) => idx === announcement.categoryIdx)!;
  const { titles, region: regionCode } = voices[language];
  const pictures = picturesFor(channelId, categoryIdx);
  const count = channelId === MANY_VIDEOS.channelId ? MANY_VIDEOS.count : 2;

  for (let number = 0; number < count; number += 1) {
    const isClip = number % 2 === 1;
    const part = number < titles.length ? '' : ` #${Math.floor(number / titles.length) + 1}`;
    const { vodNo, createdAt: since } = addVideo(world, {
      channelId,
      title: titles[(channelId.length + number) % titles.length]!.replace('{}', name) + part,
      fileType: isClip ? 'clip' : 'replay',
      categoryIdx,
      languageCode: language,
      regionCode,
      duration: Math.round((isClip ? 0.4 + random.next() : 40 + random.next() * 120) * MINUTE),
      createdAt: world.now() - (2 + random.next() ** 2 * 420) * DAY,
      views: Math.round(40 + random.next() * 1400),
      otherLikes: Math.round(random.next() * 40),
      picture: pictures[number % pictures.length]!,
    });
    seedComments(world.videoComments, { contentIdx: vodNo, language, count: 1, since }, world.now(), random);
  }
}

/** Pictures of the channel itself or, if it has few, of others in its category. */
function picturesFor(channelId: string, categoryIdx: number): string[] {
  const { scene } = allCategories.find(({ idx }) => idx === categoryIdx)!;
  const fitting = pictureSeeds.filter((seed) => 'face' in seed && 'scene' in seed && seed.scene === scene);
  const { colours } = [...channelSeeds, ...moreChannels].find((channel) => channel.channelId === channelId)!;
  const own = fitting.filter((seed) => seed.colours === colours);
  return (own.length < ENOUGH_PICTURES ? fitting : own).map(({ kind, name }) => `/pictures/${kind}/${name}.webp`);
}

function seedPosts(world: World, { channelId }: Channel, language: ChannelSeed['language'], random: Random) {
  const [picture] = picturesFor(channelId, world.channels.get(channelId)!.announcement.categoryIdx);
  voices[language].posts.forEach((content, index) => {
    const createdAt = world.now() - (9 + index * 12 + random.next() * 8) * DAY;
    const otherLikes = Math.round(random.next() * 60);
    const post = addPost(world, { channelId, content, createdAt, otherLikes, picture: index ? undefined : picture });
    const talk = { contentIdx: post.postIdx, language, count: 2, since: createdAt };
    seedComments(world.postComments, talk, world.now(), random);
  });
}
