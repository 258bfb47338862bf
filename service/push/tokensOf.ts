import type { World } from '../world/World';

/** The push tokens of the devices on which somebody acts through this channel. */
export function tokensOf(world: World, channelId: string): string[] {
  const { userNumber } = world.channels.get(channelId) ?? {};
  const sessions = userNumber === undefined ? [] : world.sessions.of(userNumber);
  const devices = sessions.filter((session) => !session.isEnded && session.channelId === channelId);
  return [...new Set(devices.map(({ clientId }) => world.pushTokens.get(clientId)))].filter(
    (token) => token !== undefined,
  );
}
