import type { MemberChannelList } from '@/api/records/account';
import type {
  BlockedChannelPage,
  NotInterestedChannelPage,
  OwnChannelInfo,
  SocialPlatformLink,
} from '@/api/records/channel';
import { oneOf, optional, read, text, written } from '../http/fields';
import { readPaging, toCountedPage } from '../http/paging';
import { readFile, replacePicture } from '../http/upload';
import { membersOnly, ownIdOf } from '../http/visitor';
import type { SignedIn, Visitor } from '../http/visitor';
import { nicknameFreeAt, toMemberChannel, toSignInResult } from '../records/toAccount';
import { toMarkedChannel } from '../records/toChannel';
import { toDateText } from '../records/toDateText';
import {
  addChannel,
  blockChannel,
  checkChannelId,
  checkNickname,
  DEFAULT_PICTURE,
  getChannel,
  isActive,
  ownChannels,
} from '../world/channels';
import type { Channel } from '../world/channels';
import { Refusal } from '../world/Refusal';
import { DAY } from '../world/times';
import { closeChannel } from './closeChannel';
import type { Routes } from './Service';

const REST_DAYS = 30;
const MAX_CHANNELS = 3;

const socialPlatform = oneOf<SocialPlatformLink>('YOUTUBE', 'FACEBOOK', 'INSTAGRAM', 'X', 'OTHER');

/** The member's own channels, and the lists that belong to the current one. */
export const ownChannelRoutes: Routes = (api, service) => {
  const { world, relay } = service;

  const lastCreatedAt = (channels: Channel[]) => Math.max(...channels.map(({ createdAt }) => createdAt));

  const switchTo = ({ session, member }: SignedIn, channel: Channel, visitor: Visitor) => {
    const tokens = world.sessions.switchChannel(session, channel.channelId);
    return toSignInResult(world, tokens, member, channel, visitor);
  };

  api.get('/member/channel', (request): MemberChannelList => {
    const { member } = membersOnly(request);
    const channels = ownChannels(world, member.userNumber);
    return {
      channel: channels.map((channel) => toMemberChannel(world, channel, request.visitor)),
      lastCreatedDate: toDateText(lastCreatedAt(channels)),
    };
  });

  api.post('/member/channel/switch', (request) => {
    const signedIn = membersOnly(request);
    const channel = getChannel(world, read(request.body, { channelId: text }).channelId);
    if (channel.userNumber !== signedIn.member.userNumber) throw new Refusal('API1003');
    if (channel.status === 'CHANNEL_STATUS_BLACK') throw new Refusal('CHA30033');
    if (!isActive(channel)) throw new Refusal('CHA30015');
    return switchTo(signedIn, channel, request.visitor);
  });

  api.post('/member/channel', (request) => {
    const signedIn = membersOnly(request);
    const { userNumber } = signedIn.member;
    const { channelId, nickname } = read(request.body, { channelId: text, nickname: text });
    const active = ownChannels(world, userNumber).filter(isActive);
    const hasRested = world.now() - lastCreatedAt(active) >= REST_DAYS * DAY;
    if (active.length > 1 && !(active.length < MAX_CHANNELS && hasRested)) throw new Refusal('CHA30020');
    checkNickname(world, nickname);
    checkChannelId(world, channelId);
    return switchTo(signedIn, addChannel(world, { channelId, userNumber, nickname }), request.visitor);
  });

  api.delete('/member/channel', (request) => {
    const signedIn = membersOnly(request);
    const { channel, member } = signedIn;
    const rest = ownChannels(world, member.userNumber).filter((other) => other !== channel && isActive(other));
    const isOld = world.now() - channel.createdAt >= REST_DAYS * DAY;
    if (!rest[0] || channel.isRepresentative || !isOld) throw new Refusal('CHA30021');
    const next = rest.find(({ isRepresentative }) => isRepresentative) ?? rest[0];
    closeChannel(service, channel);
    world.sessions.leaveChannel(channel.channelId, next.channelId);
    relay.changeViewer(channel.channelId, next.channelId);
    return switchTo(signedIn, next, request.visitor);
  });

  /** Guests ask too and get an empty record. */
  api.get('/channel/info', ({ visitor }): OwnChannelInfo => {
    const { channelId = '', socialLinks = [] } = visitor.signedIn?.channel ?? {};
    return { channelId, socialLinkList: socialLinks };
  });

  api.patch('/channel/info', (request) => {
    const { channel } = membersOnly(request);
    const { nickname, channelMessage } = read(request.body, {
      nickname: optional(text),
      channelMessage: optional(text),
    });
    if (channelMessage && channelMessage.length > 200) throw new Refusal('API1000', { field: 'channelMessage' });
    const isRenamed = nickname !== undefined && nickname !== channel.nickname;
    if (isRenamed) {
      checkNickname(world, nickname, channel);
      if (nicknameFreeAt(channel) > world.now()) throw new Refusal('CHA30022');
    }
    const file = readFile(request.body);
    if (file !== undefined) channel.picture = replacePicture(world, channel.picture, file) ?? DEFAULT_PICTURE;
    if (isRenamed) Object.assign(channel, { nickname, nicknameChangedAt: world.now() });
    channel.message = channelMessage ?? channel.message;
    return {};
  });

  api.put('/channel/social-link', (request) => {
    const { channel } = membersOnly(request);
    const link = read(request.body, { socialPlatform, socialLink: written(300) });
    if (!/^https?:\/\//.test(link.socialLink)) throw new Refusal('API1000', { field: 'socialLink' });
    const others = channel.socialLinks.filter((other) => other.socialPlatform !== link.socialPlatform);
    channel.socialLinks = [...others, link];
    return {};
  });

  api.delete<{ Params: { socialPlatform: string } }>('/channel/social-link/:socialPlatform', (request) => {
    const { channel } = membersOnly(request);
    const chosen = request.params.socialPlatform;
    channel.socialLinks = channel.socialLinks.filter((link) => link.socialPlatform !== chosen);
    return {};
  });

  /** Guests ask for both lists too and have nothing in them. */
  api.get('/channel/block', ({ query, visitor }): BlockedChannelPage => {
    const blocks = world.blocks.of(ownIdOf(visitor));
    return toCountedPage('getBlockChannelList', blocks, readPaging(query, 20), (mark) =>
      toMarkedChannel(world, mark, visitor),
    );
  });

  api.post('/channel/block', (request) => {
    const { channel } = membersOnly(request);
    blockChannel(world, channel.channelId, read(request.body, { channelId: text }).channelId);
    return {};
  });

  api.delete('/channel/block', (request) => {
    const { channel } = membersOnly(request);
    world.blocks.remove(channel.channelId, read(request.body, { channelId: text }).channelId);
    return {};
  });

  api.get('/channel/not-interested', ({ query, visitor }): NotInterestedChannelPage => {
    const marks = world.notInterested.of(ownIdOf(visitor));
    return toCountedPage('getRecommendBanChannelList', marks, readPaging(query, 20), (mark) =>
      toMarkedChannel(world, mark, visitor),
    );
  });

  api.post('/channel/not-interested', (request) => {
    const { channel } = membersOnly(request);
    const marked = getChannel(world, read(request.body, { channelId: text }).channelId);
    world.notInterested.add(channel.channelId, marked.channelId, world.now());
    return {};
  });

  api.delete('/channel/not-interested', (request) => {
    const { channel } = membersOnly(request);
    world.notInterested.remove(channel.channelId, read(request.body, { channelId: text }).channelId);
    return {};
  });
};
