import type { ChatViewerInfo } from '@/features/chat/relay/protocol';
import { chatMonthsOf, findSubscription, isRunning, sponsorsOf } from '../world/items';
import type { World } from '../world/World';
import { ACTIVE, ADMIN, MANAGER, SPONSOR, STREAMER } from './levels';

/** Gems within a month that make a viewer a sponsor. */
const SPONSOR_GEMS = 100;
/** Chats that make a viewer an active one. */
const ACTIVE_CHATS = 20;

/** A member as the chat of a channel shows them. */
export function toViewerInfo(world: World, channelId: string, viewerId: string): ChatViewerInfo {
  const subscription = findSubscription(world, viewerId, channelId);
  const hasBadge = isRunning(subscription, world.now()) && subscription.isShown;
  const week = placeAmongSponsors(world, channelId, viewerId, 7);
  const month = placeAmongSponsors(world, channelId, viewerId, 30);
  return {
    viewerId,
    chatNickname: world.channels.get(viewerId)?.nickname ?? viewerId,
    level: levelOf(world, channelId, viewerId, month.gems),
    subscribeMonth: hasBadge ? chatMonthsOf(subscription, world.now()) : -1,
    weeklyTopRank: week.rank,
    monthlyTopRank: month.rank,
    weeklyTopPoint: week.gems,
    monthlyTopPoint: month.gems,
  };
}

/** Who is no sponsor has the rank 0. */
function placeAmongSponsors(world: World, channelId: string, viewerId: string, days: number) {
  const sponsors = sponsorsOf(world, channelId, days);
  const index = sponsors.findIndex((sponsor) => sponsor.viewerId === viewerId);
  return { rank: index + 1, gems: sponsors[index]?.gems ?? 0 };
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
