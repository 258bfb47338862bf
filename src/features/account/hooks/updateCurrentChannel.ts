import type { QueryClient } from '@tanstack/react-query';
import type { ChannelSwitchResult } from '@/api/records/account';
import { announceChannelSwitch } from '@/stores/session';
import { setAccessToken, setRefreshToken, watchTokens } from '@/stores/sessionTokens';
import { useUserStore } from '@/stores/useUserStore';

/**
 * Lets the member act through another channel. The record is fetched with the new tokens, and all else follows them. A
 * member who signs out meanwhile stays signed out.
 */
export async function updateCurrentChannel(client: QueryClient, result: ChannelSwitchResult): Promise<void> {
  await setRefreshToken(result.refreshToken);
  await setAccessToken(result.accessToken);
  const isSameSession = watchTokens();
  await client.invalidateQueries({ queryKey: ['member'] });
  if (!isSameSession()) return;
  const { setUserInfo, setChannel } = useUserStore.getState();
  setUserInfo(result.userInfo);
  setChannel(result.channel);
  announceChannelSwitch(result);
}
