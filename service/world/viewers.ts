import type { ChatViewerInfo } from '@/features/chat/relay/protocol';
import { findSubscription, isRunning, monthsOf, sponsorsOf } from './items';
import type { World } from './World';

const ADMIN = 1;
const STREAMER = 2;
const MANAGER = 4;
const ACTIVE = 8;
const SPONSOR = 32;

/** Gems within a month that make a viewer a sponsor. */
const SPONSOR_GEMS = 100;
/** Chats that make a viewer an active one. */
const ACTIVE_CHATS = 20;

/** A member as the chat of a channel shows them. */
export function toViewerInfo(world: World, channelId: string, viewerId: string): ChatViewerInfo {
  const subscription = findSubscription(world, viewerId, channelId);
  const hasBadge = isRunning(subscription, world.now()) && subscription?.isShown;
  const [weekly, monthly] = [sponsorsOf(world, channelId, 7), sponsorsOf(world, channelId, 30)];
  const [weeklyAt, monthlyAt] = [weekly, monthly].map((list) => list.findIndex((each) => each.viewerId === viewerId));
  return {
    viewerId,
    chatNickname: world.channels.get(viewerId)?.nickname ?? viewerId,
    level: levelOf(world, channelId, viewerId, monthly[monthlyAt!]?.gems ?? 0),
    subscribeMonth: hasBadge && subscription ? monthsOf(subscription, world.now()) : -1,
    weeklyTopRank: weeklyAt! + 1,
    monthlyTopRank: monthlyAt! + 1,
    weeklyTopPoint: weekly[weeklyAt!]?.gems ?? 0,
    monthlyTopPoint: monthly[monthlyAt!]?.gems ?? 0,
  };
}

function levelOf(world: World, channelId: string, viewerId: string, gems: number): number {
  const member = world.members.get(world.channels.get(viewerId)?.userNumber ?? 0);
  const chats = world.keptChats.get(channelId)?.filter((chat) => chat.viewerId === viewerId).length ?? 0;
  return (
    (member?.isAdmin ? ADMIN : 0) |
    (viewerId === channelId ? STREAMER : 0) |
    (world.managers.has(channelId, viewerId) ? MANAGER : 0) |
    (chats >= ACTIVE_CHATS ? ACTIVE : 0) |
    (gems >= SPONSOR_GEMS ? SPONSOR : 0)
  );
}
