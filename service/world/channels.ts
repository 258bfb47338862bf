import type { ChannelStatus } from '@/api/records/account';
import type { SocialLinkEntry } from '@/api/records/channel';
import type { ChannelChatRule } from '@/api/records/chat';
import type { StreamInfoUpdate } from '@/api/records/stream';
import type { Suspension } from './members';
import { Refusal } from './Refusal';
import type { World } from './World';

export interface Channel {
  channelId: string;
  userNumber: number;
  nickname: string;
  /** Path of the profile picture. */
  picture: string;
  /** Path of the picture that stands for its streams; without it the profile picture, if one was chosen. */
  cover?: string;
  /** The film that its streams show; without one that of their category. */
  loop?: string;
  message: string;
  status: ChannelStatus;
  suspension?: Suspension;
  createdAt: number;
  /** The account's default channel. */
  isRepresentative: boolean;
  nicknameChangedAt?: number;
  /** Followers from outside this small world. */
  otherFollowers: number;
  banners: { picture: string; link: string }[];
  socialLinks: SocialLinkEntry[];
  streamKey: string;
  /** What the running or the next stream is announced as. */
  announcement: StreamInfoUpdate;
  chat: ChatState;
  newsfeed: NewsfeedEntry[];
  /** 2: the service's administrators moderate its chat. */
  role: number;
  /** Takes subscriptions and gems. */
  hasPaidItems: boolean;
}

export interface ChatState extends ChannelChatRule {
  isFrozen: boolean;
  mayManagersFreeze: boolean;
  pinned: { identity: string; message: string };
  forbiddenWords: { word: string; by: string; since: number }[];
}

export interface NewsfeedEntry {
  type: 'black' | 'banChat' | 'subscribe' | 'gem';
  viewerId: string;
  message: { actionType?: boolean; subMonth?: number; gemCount?: number };
  at: number;
}

export const DEFAULT_PICTURE = '/pictures/profile/default-profile-img.webp';

export const MAX_BLOCKED = 100;

/** The channel, whatever its state; refuses an id that nobody has. */
export function getChannel(world: World, channelId: string): Channel {
  const channel = world.channels.get(channelId);
  if (!channel) throw new Refusal('CHA30006');
  return channel;
}

/** The channel as somebody may visit it, unless it is gone, stopped or closed to them. */
export function visitChannel(world: World, channelId: string, visitorId: string | undefined): Channel {
  const channel = getChannel(world, channelId);
  if (channel.status === 'CHANNEL_STATUS_INACTIVE') throw new Refusal('CHA30015');
  if (channel.status === 'CHANNEL_STATUS_BLACK' && channelId !== visitorId) throw new Refusal('CHA30071');
  if (world.blacklisted.has(channelId, visitorId)) throw new Refusal('CHA30016');
  return channel;
}

export const ownChannels = (world: World, userNumber: number): Channel[] =>
  [...world.channels.values()].filter((channel) => channel.userNumber === userNumber);

export const isActive = ({ status }: Channel) => status !== 'CHANNEL_STATUS_INACTIVE';

export const followerCount = (world: World, { channelId, otherFollowers }: Channel): number =>
  otherFollowers + world.follows.count(channelId);

/** Who has no picture of their own is shown by a moment of what the category shows. */
export function coverOf(world: World, channel: Channel, categoryIdx = channel.announcement.categoryIdx): string {
  const { cover, picture } = channel;
  if (cover || picture !== DEFAULT_PICTURE) return cover ?? picture;
  return `/api/media/loops/${loopOf(world, channel, categoryIdx)}/stills/0/0.jpg`;
}

export const loopOf = (world: World, { loop, announcement }: Channel, categoryIdx = announcement.categoryIdx): string =>
  loop ?? world.categories.get(categoryIdx)!.scene;

/** Letters and digits alone: ids stand in addresses and in the chat's message names. */
export function checkChannelId(world: World, channelId: string) {
  if (!/^[A-Za-z0-9]{4,15}$/.test(channelId)) throw new Refusal('CHA30001');
  const taken = [...world.channels.keys()].map((id) => id.toLowerCase());
  if (taken.includes(channelId.toLowerCase())) throw new Refusal('CHA30002');
}

const NICKNAME = /^[A-Za-z0-9\u4e00-\u9fff\uac00-\ud7a3\u3131-\u3163\u3040-\u30ff\u0e00-\u0e7f_-]{2,20}$/;

export function checkNickname(world: World, nickname: string, own?: Channel) {
  if (!NICKNAME.test(nickname)) throw new Refusal('CHA30007');
  const others = [...world.channels.values()].filter((channel) => channel !== own && isActive(channel));
  if (others.some((channel) => channel.nickname.toLowerCase() === nickname.toLowerCase()))
    throw new Refusal('CHA30008');
}

/** Blocked from a channel page or from a chat: one list serves both. */
export function blockChannel(world: World, by: string, channelId: string) {
  getChannel(world, channelId);
  if (!world.blocks.has(by, channelId) && world.blocks.of(by).length >= MAX_BLOCKED) throw new Refusal('CHA30048');
  world.blocks.add(by, channelId, world.now());
}

/** Tells the streamer's news feed. */
export function addNews(world: World, channelId: string, entry: Omit<NewsfeedEntry, 'at'>) {
  getChannel(world, channelId).newsfeed.push({ ...entry, at: world.now() });
}

export function addChannel(
  world: World,
  channel: Pick<Channel, 'channelId' | 'userNumber' | 'nickname'> & Partial<Channel>,
): Channel {
  const added: Channel = {
    picture: DEFAULT_PICTURE,
    message: '',
    status: 'CHANNEL_STATUS_ACTIVE',
    createdAt: world.now(),
    isRepresentative: ownChannels(world, channel.userNumber).length === 0,
    otherFollowers: 0,
    banners: [],
    socialLinks: [],
    streamKey: world.newSecret(),
    announcement: { title: '', categoryIdx: 1, streamRegion: 'GLOBAL', languageCode: 'EN', adultContentFlag: false },
    chat: {
      isChatNotice: false,
      chatNotice: '',
      isChatRule: false,
      chatRule: '',
      isFrozen: false,
      mayManagersFreeze: true,
      pinned: { identity: '', message: '' },
      forbiddenWords: [],
    },
    newsfeed: [],
    role: 1,
    hasPaidItems: true,
    ...channel,
  };
  world.channels.set(added.channelId, added);
  return added;
}
