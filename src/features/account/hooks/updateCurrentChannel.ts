import type { QueryClient } from '@tanstack/react-query';
import type { ChannelSwitchResult } from '@/api/records/account';
import { announceChannelSwitch } from '@/stores/session';
import { setAccessToken, setRefreshToken, watchTokens } from '@/stores/sessionTokens';
import { useUserStore } from '@/stores/useUserStore';

/**
 * Lets the member act through another channel. Once the new tokens are stored, every request is sent as that channel.
 * The member's record is fetched first, and everything else after the announcement. A member who signs out meanwhile
 * stays signed out.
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
