import type { ChannelInfo, MarkedChannel } from '@/api/records/channel';
import { ownIdOf } from '../http/visitor';
import type { Visitor } from '../http/visitor';
import { followerCount } from '../world/channels';
import type { Channel } from '../world/channels';
import { findSubscription, isRunning } from '../world/items';
import type { World } from '../world/World';
import { toDateText } from './toDateText';

export function toChannelInfo(world: World, channel: Channel, visitor: Visitor): ChannelInfo {
  const { channelId } = channel;
  const ownId = ownIdOf(visitor);
  const subscription = findSubscription(world, ownId, channelId);
  return {
    streamerChannelInfo: {
      channelId,
      nickname: channel.nickname,
      channelProfileImg: visitor.address(channel.picture),
      channelMessage: channel.message,
      totalFollowerCount: followerCount(world, channel),
      channelRole: channel.role,
      adBanner: channel.banners.map(({ picture, link }) => ({
        bannerImgLink: visitor.address(picture),
        bannerHyperLink: link,
      })),
      socialLink: channel.socialLinks,
    },
    myChannelRelatedInfo: {
      isFollow: world.follows.has(ownId, channelId),
      isNotifyBan: world.mutedFollows.has(ownId, channelId),
      isSubscriber: isRunning(subscription, world.now()) && subscription.isShown,
      isBlock: world.blocks.has(ownId, channelId),
      isStreamer: ownId === channelId,
      isAgreeChatRule: ownId === channelId || world.acceptedRules.has(ownId, channelId),
      isManager: world.managers.has(channelId, ownId),
      isAdmin: visitor.signedIn?.member.isAdmin ?? false,
      isBanChat: world.chatBans.has(channelId, ownId),
    },
  };
}

export function toMarkedChannel(
  world: World,
  { to, since }: { to: string; since: number },
  visitor: Visitor,
): MarkedChannel {
  const { channelId, nickname, picture } = world.channels.get(to)!;
  return { channelId, nickname, channelProfileImg: visitor.address(picture), createDate: toDateText(since) };
}
