import type { QueryClient } from '@tanstack/react-query';
import type { ChannelSwitchResult } from '@/api/records/account';
import { unlessAbandoned } from '@/api/unlessAbandoned';
import { announceChannelSwitch } from '@/stores/session';
import { setAccessToken, setRefreshToken, watchTokens } from '@/stores/sessionTokens';
import { useUserStore } from '@/stores/useUserStore';

/**
 * Lets the member act through another channel. Once the new tokens are stored, every request is sent as that channel.
 * The member's record is fetched first, and everything else after the announcement. A member who signs out meanwhile
 * stays signed out: then it rejects, so that nothing is said of the channel either.
 */
export async function updateCurrentChannel(client: QueryClient, result: ChannelSwitchResult): Promise<void> {
  const storing = setRefreshToken(result.refreshToken);
  const isSameSession = watchTokens();
  await unlessAbandoned(storing, isSameSession);
  await unlessAbandoned(setAccessToken(result.accessToken), isSameSession);
  const { setUserInfo, setChannel } = useUserStore.getState();
  setUserInfo(result.userInfo);
  setChannel(result.channel);
  await unlessAbandoned(client.invalidateQueries({ queryKey: ['member'] }), isSameSession);
  announceChannelSwitch(result);
}
