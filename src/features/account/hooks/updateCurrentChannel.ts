import type { QueryClient } from '@tanstack/react-query';
import type { ChannelSwitchResult } from '@/api/records/account';
import { announceChannelSwitch } from '@/stores/session';
import { setAccessToken, setRefreshToken, watchTokens } from '@/stores/sessionTokens';
import { useUserStore } from '@/stores/useUserStore';

/**
 * Lets the member act through another channel. From the new tokens on, whatever is sent is sent as that one. The record is
 * fetched with them, and all else follows. A member who signs out meanwhile stays signed out.
 */
export async function updateCurrentChannel(client: QueryClient, result: ChannelSwitchResult): Promise<void> {
  await setRefreshToken(result.refreshToken);
  const isSameSession = watchTokens();
  await setAccessToken(result.accessToken);
  if (!isSameSession()) return;
  const { setUserInfo, setChannel } = useUserStore.getState();
  setUserInfo(result.userInfo);
  setChannel(result.channel);
  await client.invalidateQueries({ queryKey: ['member'] });
  if (isSameSession()) announceChannelSwitch(result);
}
