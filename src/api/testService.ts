import type { AddressInfo } from 'node:net';
import type { RunningService } from '@service/server';
import { DEMO_PASSWORD } from '@service/world/seed/members';
import { secureStorage } from '@/platform/secureStorage';
import { settings } from '@/platform/settings';
import { getAccessToken, setAccessToken, setRefreshToken } from '@/stores/sessionTokens';
import { useUserStore } from '@/stores/useUserStore';
import { Auth } from './endpoints/Auth';

/** The service that `scripts/jest.service.mjs` has started beside the test. */
export const { service } = globalThis as unknown as { service: RunningService };

settings.API_BASE_URL = `http://localhost:${(service.app.server.address() as AddressInfo).port}/api`;

/** Signs in as a member of the seed, named by the default channel, and keeps what the sign-in screens keep. */
export async function signIn(channelId: string) {
  const credentials = { email: `${channelId}@kivo.test`, password: DEMO_PASSWORD };
  const { accessToken, refreshToken, userInfo, channel } = await Auth.SignInApi(credentials);
  await setRefreshToken(refreshToken);
  await setAccessToken(accessToken);
  useUserStore.getState().setUser({ userInfo, channel });
}

/** Lets the access token run out as if its time were over. */
export const expireToken = async () =>
  secureStorage.set('access_token', JSON.stringify({ accessToken: await getAccessToken(), exp: 1 }));
