import { categorySeeds } from './categories';
import type { CategorySeed, Scene } from './categories';
import { channelSeeds, usualCategoryOf } from './channels';
import type { ChannelSeed } from './channels';
import { badgeSeeds, emoticonSeeds, gemPackSeeds } from './items';
import { memberSeeds, suspendedChannels } from './members';
import { allCategories, moreCategories } from './moreCategories';
import { moreChannels } from './moreChannels';
import { videoSeeds } from './videos';

interface Coloured {
  /** Served at `/pictures/<kind>/<name>.webp`. */
  name: string;
  /** Background, main thing, accent. */
  colours: [string, string, string];
}

/** A picture that the world's records point to. */
export type PictureSeed = Coloured &
  (
    | { kind: 'category'; scene: Scene; title: string }
    | { kind: 'profile'; face: ChannelSeed['face'] }
    | { kind: 'stream' | 'video'; channelId: string; scene: Scene; title: string; face: ChannelSeed['face'] }
    | { kind: 'banner'; scene: Scene; title: string }
    /** Small and square, on a clear ground. `name` of an emoticon says what it shows. */
    | { kind: 'emoticon' | 'badge' | 'gem' }
  );

function sceneOf(categoryIdx: number): Scene {
  const category = allCategories.find(({ idx }) => idx === categoryIdx);
  if (!category) throw new Error(`no category ${categoryIdx} in the seed`);
  return category.scene;
}

function channelOf(channelId: string): ChannelSeed {
  const channel = channelSeeds.find((seed) => seed.channelId === channelId);
  if (!channel) throw new Error(`no channel ${channelId} in the seed`);
  return channel;
}

const gemColours: Coloured['colours'] = ['#7b2cbf', '#c77dff', '#e0aaff'];

const toPosters = (categories: CategorySeed[]): PictureSeed[] =>
  categories.map(({ pathName: name, name: title, scene, colours }) => ({
    kind: 'category',
    name,
    title,
    scene,
    colours,
  }));

const toPortraits = (channels: ChannelSeed[]): PictureSeed[] =>
  channels.map(({ channelId: name, face, colours }) => ({ kind: 'profile', name, face, colours }));

const toCovers = (channels: ChannelSeed[]): PictureSeed[] =>
  channels.flatMap(({ channelId, face, colours, stream }) => {
    if (!stream) return [];
    const { title, categoryIdx } = stream;
    return [{ kind: 'stream', name: channelId, channelId, title, scene: sceneOf(categoryIdx), face, colours }];
  });

/** A picture for the further videos of each channel that has hardly a picture of its own. */
const toFrames = (channels: ChannelSeed[]): PictureSeed[] =>
  channels
    .filter(({ channelId, stream }) => videoSeeds.filter((video) => video.channelId === channelId).length < (stream ? 1 : 2))
    .map((channel) => {
      const { channelId, message: title, face, colours } = channel;
      const scene = sceneOf(usualCategoryOf(channel));
      return { kind: 'video', name: channelId, channelId, title, scene, face, colours };
    });

/** Every picture that the seeded world needs. */
export const pictureSeeds: PictureSeed[] = [
  ...toPosters(categorySeeds),
  ...toPortraits(channelSeeds),
  ...toCovers(channelSeeds),
  ...videoSeeds.map(({ vodNo, channelId, title, categoryIdx }) => {
    const { face, colours } = channelOf(channelId);
    const scene = sceneOf(categoryIdx);
    return { kind: 'video' as const, name: String(vodNo), channelId, title, scene, face, colours };
  }),
  /** Stands for a member who has chosen no picture. */
  { kind: 'profile', name: 'default-profile-img', face: 'person', colours: ['#ced4da', '#868e96', '#f1f3f5'] },
  { kind: 'banner', name: '1', title: 'Noodle week', scene: 'kitchen', colours: ['#d1495b', '#ffe8c7', '#2f6f4e'] },
  {
    kind: 'banner',
    name: '2',
    title: 'Driftline league',
    scene: 'highway',
    colours: ['#22223b', '#ff7e67', '#ffe066'],
  },
  {
    kind: 'banner',
    name: '3',
    title: 'Songs by candlelight',
    scene: 'stage',
    colours: ['#1b1340', '#ffd166', '#e0457b'],
  },
  ...emoticonSeeds.map(({ keyword: name, colours }) => ({ kind: 'emoticon' as const, name, colours })),
  ...badgeSeeds.map(({ month, colours }) => ({ kind: 'badge' as const, name: String(month), colours })),
  ...gemPackSeeds.map(({ gems }) => ({ kind: 'gem' as const, name: String(gems), colours: gemColours })),
  // Last, since pictures of one scene are counted through and each keeps its number.
  ...toPosters(moreCategories),
  ...toPortraits(moreChannels),
  ...toCovers(moreChannels),
  ...toFrames([...channelSeeds, ...moreChannels]),
];

type OnAirSeed = Extract<PictureSeed, { channelId: string }>;

export const onAirSeeds = pictureSeeds.filter((seed): seed is OnAirSeed => 'channelId' in seed);

const gone = memberSeeds.filter(({ isWithdrawn }) => isWithdrawn).flatMap(({ channelIds }) => channelIds);
const closedChannels = [...suspendedChannels, ...gone];
const lostVideos = videoSeeds
  .filter(({ refusal, isPlaylistBlocked }) => refusal || isPlaylistBlocked)
  .map(({ vodNo }) => String(vodNo));

/**
 * What has a film of its own, which shows the same streamer at the same thing: all of the first channels that somebody can
 * watch. The others share the categories' films.
 */
export const filmSeeds = onAirSeeds.filter(
  ({ name, channelId }) =>
    channelSeeds.some((channel) => channel.channelId === channelId) &&
    !closedChannels.includes(channelId) &&
    !lostVideos.includes(name),
);

export const toFilmName = ({ kind, name }: OnAirSeed) => `${kind}-${name}`;

export const toAddress = ({ kind, name }: PictureSeed) => `/pictures/${kind}/${name}.webp`;
