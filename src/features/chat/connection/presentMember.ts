import { getFreshToken } from '@/api/http/getFreshToken';
import { DeviceInfo } from '@/platform/device';
import { dropAccessToken } from '@/stores/sessionTokens';
import { announceTokenReplacement } from '@/stores/tokenReplacement';
import { useUserStore } from '@/stores/useUserStore';
import { RelayRefusal } from '../relay/RelayRefusal';
import type { RelayCredentials } from '../relay/protocol';

const NOT_SIGNED_IN = -2003;

/** The member's credentials, or a visitor's if nobody is signed in. None while the member's token can't be renewed. */
async function getCredentials(): Promise<RelayCredentials | undefined> {
  const [clientId, token] = await Promise.all([DeviceInfo.deviceId, getFreshToken()]);
  const { userInfo, channel } = useUserStore.getState();
  if (!token && userInfo) return undefined;
  return { clientId, token: token ?? '', viewerId: channel?.channelId ?? '' };
}

/**
 * Tells the relay who is there. A token that it refuses is renewed once, since a server may end one before its time.
 * "unknown": there is no valid token to be had at the moment. What else fails is thrown.
 */
export async function presentMember(
  present: (credentials: RelayCredentials) => Promise<void>,
): Promise<'accepted' | 'refused' | 'unknown'> {
  let refused = '';
  for (const isRenewed of [false, true]) {
    const credentials = await getCredentials();
    if (!credentials) return 'unknown';
    try {
      await present(credentials);
      if (refused) announceTokenReplacement(refused);
      return 'accepted';
    } catch (error) {
      if (!(error instanceof RelayRefusal) || error.result !== NOT_SIGNED_IN) throw error;
      if (!isRenewed) await dropAccessToken((refused = credentials.token));
    }
  }
  return 'refused';
}
