import type { PushMessage } from '@/platform/messaging/types';
import type { World } from '../world/World';

/** Tells that a channel went live; a press on it opens the channel's live view. */
export function streamStarted(world: World, channelId: string): PushMessage {
  const channel = world.channels.get(channelId)!;
  const params = { channelName: channel.nickname, broadTitle: channel.announcement.title };
  return { data: { code: '1', params: JSON.stringify(params), sender: channelId, receiver: '' } };
}

/** The push tokens of the devices on which somebody acts through this channel. */
export function tokensOf(world: World, channelId: string): string[] {
  const { userNumber } = world.channels.get(channelId) ?? {};
  const sessions = userNumber === undefined ? [] : world.sessions.of(userNumber);
  const devices = sessions.filter((session) => !session.isEnded && session.channelId === channelId);
  return [...new Set(devices.map(({ clientId }) => world.pushTokens.get(clientId)))].filter(
    (token) => token !== undefined,
  );
}
