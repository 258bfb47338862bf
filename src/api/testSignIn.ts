import { DEMO_PASSWORD } from '@service/world/seed/members';
import { setAccessToken, setRefreshToken } from '@/stores/sessionTokens';
import { useUserStore } from '@/stores/useUserStore';
import { Auth } from './endpoints/Auth';

/** Signs in as a member of the seed, named by the default channel, and keeps what the sign-in screens keep. */
export async function signIn(channelId: string) {
  const credentials = { email: `${channelId}@kivo.test`, password: DEMO_PASSWORD };
  const { accessToken, refreshToken, userInfo, channel } = await Auth.SignInApi(credentials);
  await setRefreshToken(refreshToken);
  await setAccessToken(accessToken);
  useUserStore.getState().setUser({ userInfo, channel });
}
