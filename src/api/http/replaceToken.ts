import { dropAccessToken } from '@/stores/sessionTokens';
import { useUserStore } from '@/stores/useUserStore';
import { getFreshToken } from './getFreshToken';

export const getSender = () => useUserStore.getState().channel?.channelId;

/**
 * A new access token for one that the server has refused, because it was ended early or because a slow clock took it
 * for valid. Null when there is none, or when another channel is current by now, whose token must not carry this
 * request.
 */
export async function replaceToken(refused: string, sender: string | undefined): Promise<string | null> {
  await dropAccessToken(refused);
  const token = await getFreshToken();
  return token !== refused && getSender() === sender ? token : null;
}
