import type { VideoFileType } from '@/api/records/video';
import { Refusal } from './Refusal';
import { coverOf, loopOf } from './channels';
import type { World } from './World';

/** The ways in which a video can refuse to open. */
export type VideoRefusal = 'VOD1000' | 'VOD1005' | 'VOD1008' | 'VOD1011' | 'VOD1014' | 'VOD1017' | 'VOD1018';

export interface Video {
  vodNo: number;
  channelId: string;
  title: string;
  fileType: VideoFileType;
  categoryIdx: number;
  languageCode: string;
  regionCode: string;
  isAdult: boolean;
  /** Milliseconds. */
  duration: number;
  createdAt: number;
  /** Without it the video is shown by its channel's present cover. */
  picture?: string;
  views: number;
  otherLikes: number;
  hidden?: 'owner' | 'admin';
  /** Opens the film of a hidden video to whoever knows this key, since players don't say who watches. */
  filmKey: string;
  refusal?: VideoRefusal;
  /** The detail opens, the playlist does not. */
  isPlaylistBlocked: boolean;
  /** The stream that a replay shows. */
  streamIdx?: number;
  /** A film of its own, or what a clip was cut from. Others show that of their channel's streams or category. */
  film?: Film;
}

interface Film {
  loop: string;
  /** Where the video begins in it, in milliseconds. */
  startTime: number;
  /** The stream that it shows, which a studio may have recorded. */
  streamIdx?: number;
}

/** The video as somebody may open it. `key` is what a player knows of a hidden one. */
export function openVideo(world: World, vodNo: number, visitorId: string | undefined, key?: string): Video {
  const video = world.videos.get(vodNo);
  if (!video) throw new Refusal('VOD1000');
  if (video.refusal) throw new Refusal(video.refusal);
  const channel = world.channels.get(video.channelId)!;
  if (channel.status === 'CHANNEL_STATUS_INACTIVE') throw new Refusal('VOD1014');
  if (channel.status === 'CHANNEL_STATUS_BLACK') throw new Refusal('VOD1018');
  if (world.blacklisted.has(channel.channelId, visitorId)) throw new Refusal('VOD1011');
  const seesIt = video.channelId === visitorId || video.filmKey === key || seesHidden(world, visitorId);
  if (video.hidden && !seesIt) throw new Refusal('VOD1008');
  return video;
}

function seesHidden(world: World, visitorId = ''): boolean {
  const { userNumber = 0 } = world.channels.get(visitorId) ?? {};
  return world.members.get(userNumber)?.userRole === 2;
}

/** What lists may show: a hidden video stands in those of its owner alone, one of a channel that is gone in none. */
export const listedVideos = (world: World, visitorId?: string): Video[] =>
  [...world.videos.values()].filter(
    ({ channelId, hidden }) =>
      (!hidden || channelId === visitorId) && world.channels.get(channelId)!.status === 'CHANNEL_STATUS_ACTIVE',
  );

/** Latest first. */
export const videosOf = (world: World, channelId: string): Video[] =>
  [...world.videos.values()]
    .filter((video) => video.channelId === channelId)
    .sort((a, b) => b.createdAt - a.createdAt || b.vodNo - a.vodNo);

export const videoLikes = (world: World, { vodNo, otherLikes }: Video): number =>
  otherLikes + world.videoLikes.count(vodNo);

/** What a player needs to know besides the address. Only for those who may open the video. */
export const filmKeyOf = ({ hidden, filmKey }: Video): string => (hidden ? filmKey : '');

export const filmOf = (world: World, { film, channelId, categoryIdx, streamIdx }: Video): Film => ({
  loop: loopOf(world, world.channels.get(channelId)!, categoryIdx),
  startTime: 0,
  streamIdx,
  ...film,
});

export const pictureOf = (world: World, { picture, channelId, categoryIdx }: Video): string =>
  picture ?? coverOf(world, world.channels.get(channelId)!, categoryIdx);

export function addVideo(
  world: World,
  video: Pick<Video, 'channelId' | 'title' | 'fileType' | 'categoryIdx' | 'duration'> & Partial<Video>,
): Video {
  const added: Video = {
    vodNo: world.nextNumber(),
    languageCode: 'EN',
    regionCode: 'GLOBAL',
    isAdult: false,
    createdAt: world.now(),
    views: 0,
    otherLikes: 0,
    isPlaylistBlocked: false,
    filmKey: world.newSecret(),
    ...video,
  };
  world.videos.set(added.vodNo, added);
  return added;
}
