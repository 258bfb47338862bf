import type { Channel } from '../channels';
import { addPost, postsOf } from '../posts';
import { DAY, MINUTE } from '../times';
import { addVideo } from '../videos';
import type { World } from '../World';
import { channelSeeds, usualCategoryOf } from './channels';
import type { ChannelSeed } from './channels';
import type { Random } from './createRandom';
import { allCategories } from './moreCategories';
import { moreChannels } from './moreChannels';
import { onAirSeeds, toAddress } from './pictures';
import { seedComments } from './seedCommunity';
import { videoSeeds } from './videos';
import { voices } from './voices';

/** One channel gets enough videos for three pages. The others get two more than `videos.ts` gives them. */
const MANY_VIDEOS = { channelId: 'ann', count: 21 };

/** Fills in whatever a channel's page still lacks: introduction, links, videos, a post with a picture and comments. */
export function seedPages(world: World, random: Random) {
  for (const seed of [...channelSeeds, ...moreChannels]) {
    const { channelId, language } = seed;
    const channel = world.channels.get(channelId)!;
    channel.message ||= voices[language].about;
    if (!channel.socialLinks.length) {
      channel.socialLinks = [{ socialPlatform: 'OTHER', socialLink: `https://example.com/${channelId}` }];
    }
    seedVideos(world, channel, seed, random);
    if (!postsOf(world, channelId, 'latest').some(({ picture }) => picture)) seedPosts(world, seed, random);
  }
}

function seedVideos(world: World, channel: Channel, seed: ChannelSeed, random: Random) {
  const { channelId, language } = seed;
  const categoryIdx = usualCategoryOf(seed);
  const { name } = allCategories.find(({ idx }) => idx === categoryIdx)!;
  const { titles, region: regionCode } = voices[language];
  const pictures = picturesOf(seed);
  const latest = world.now() - 2 * DAY;
  let lastReplayAt = 0;
  const count = channelId === MANY_VIDEOS.channelId ? MANY_VIDEOS.count : 2;

  for (let number = 0; number < count; number += 1) {
    const isClip = number % 2 === 1;
    // A clip is younger than the replay that it was cut from.
    const earliest = isClip ? lastReplayAt : channel.createdAt + DAY;
    const part = number < titles.length ? '' : ` #${Math.floor(number / titles.length) + 1}`;
    const views = Math.ceil(seed.followers * (0.02 + random.next() * 0.1));
    const { vodNo, createdAt: since } = addVideo(world, {
      channelId,
      title: titles[(channelId.length + number) % titles.length]!.replace('{}', name) + part,
      fileType: isClip ? 'clip' : 'replay',
      categoryIdx,
      languageCode: language,
      regionCode,
      duration: Math.round((isClip ? 0.4 + random.next() : 40 + random.next() * 120) * MINUTE),
      createdAt: latest - random.next() ** 2 * (latest - earliest),
      views,
      otherLikes: Math.round(random.next() * 0.1 * views),
      picture: pictures[number % pictures.length]!,
    });
    if (!isClip) lastReplayAt = since;
    const talk = { contentIdx: vodNo, channelId, language, count: 1, since };
    seedComments(world.videoComments, talk, world.now(), random);
  }
}

/** The pictures that show the streamer at what the channel is about. A closed video keeps its own to itself. */
function picturesOf(channel: ChannelSeed): string[] {
  const { scene } = allCategories.find(({ idx }) => idx === usualCategoryOf(channel))!;
  const closed = videoSeeds.filter(({ hidden, refusal, isPlaylistBlocked }) => hidden || refusal || isPlaylistBlocked);
  return onAirSeeds
    .filter((seed) => seed.channelId === channel.channelId && seed.scene === scene)
    .filter(({ name }) => !closed.some(({ vodNo }) => String(vodNo) === name))
    .map(toAddress);
}

function seedPosts(world: World, seed: ChannelSeed, random: Random) {
  const { channelId, language } = seed;
  const [picture] = picturesOf(seed);
  voices[language].posts.forEach((content, index) => {
    const createdAt = world.now() - (9 + index * 12 + random.next() * 8) * DAY;
    const otherLikes = Math.round(random.next() * 60);
    const post = addPost(world, { channelId, content, createdAt, otherLikes, picture: index ? undefined : picture });
    const talk = { contentIdx: post.postIdx, channelId, language, count: 2, since: createdAt };
    seedComments(world.postComments, talk, world.now(), random);
  });
}
