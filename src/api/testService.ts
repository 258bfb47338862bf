import type { AddressInfo } from 'node:net';
import type { RunningService } from '@service/server';
import { secureStorage } from '@/platform/secureStorage';
import { settings } from '@/platform/settings';
import { getAccessToken } from '@/stores/sessionTokens';

export { signIn } from './testSignIn';

/** The service that `scripts/jest.service.mjs` has started beside the test. */
export const { service } = globalThis as unknown as { service: RunningService };

settings.API_BASE_URL = `http://localhost:${(service.app.server.address() as AddressInfo).port}/api`;

/** Lets the access token run out as if its time were over. */
export const expireToken = async () =>
  secureStorage.set('access_token', JSON.stringify({ accessToken: await getAccessToken(), exp: 1 }));
