import { dropAccessToken } from '@/stores/sessionTokens';
import { useUserStore } from '@/stores/useUserStore';
import { getFreshToken } from './getFreshToken';

export const getSender = () => useUserStore.getState().channel?.channelId;

/**
 * Another access token for one that the server has ended before its time, or that a slow clock took for valid. Nothing
 * when there is none, or when somebody else speaks by now: what one has sent must not go out as the other's.
 */
export async function replaceToken(refused: string, sender: string | undefined): Promise<string | null> {
  await dropAccessToken(refused);
  const token = await getFreshToken();
  return token !== refused && getSender() === sender ? token : null;
}
