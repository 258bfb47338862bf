import { endSession } from '@/stores/session';
import {
  getAccessToken,
  getRefreshToken,
  renewRefreshToken,
  setAccessToken,
  watchTokens,
} from '@/stores/sessionTokens';
import type { TokenPair } from '../records/account';
import { ApiError } from './ApiError';
import { UnAuthApi } from './UnAuthApi';

/** All requests of a member wait for the renewal. A server that is silent for so many milliseconds has failed. */
const RENEWAL_LIMIT = 10_000;

export async function RefreshTokenApi(refreshToken: string) {
  const headers = { Accept: 'application/json', Authorization: `Bearer ${refreshToken}` };
  const limit = new AbortController();
  const timer = setTimeout(() => limit.abort(), RENEWAL_LIMIT);
  try {
    const settings = { headers, signal: limit.signal };
    return await UnAuthApi.post<TokenPair>('/member/auth/refresh-token', {}, settings);
  } finally {
    clearTimeout(timer);
  }
}

let renewal: Promise<string | null> | undefined;

/**
 * An access token that is still valid, or nothing for guests and while the server can't be reached. Requests that find
 * the token expired at the same moment share one renewal, since a refresh token is good for one exchange.
 */
export async function getFreshToken(): Promise<string | null> {
  const token = await getAccessToken();
  if (token) return token;
  renewal ??= renew().finally(() => (renewal = undefined));
  return renewal;
}

async function renew(): Promise<string | null> {
  const isSameSignIn = watchTokens();
  /** An earlier renewal may have brought a token since the caller looked for one. */
  const renewed = await getAccessToken();
  const refreshToken = renewed ? null : await getRefreshToken();
  if (!refreshToken) return renewed;
  try {
    const { data } = await RefreshTokenApi(refreshToken);
    /** After a sign-out or a channel switch these tokens would bring the old channel back. */
    if (data && isSameSignIn()) {
      await Promise.all([renewRefreshToken(data.refreshToken), setAccessToken(data.accessToken)]);
      return data.accessToken;
    }
  } catch (error) {
    const isRefused = error instanceof ApiError && error.statusCode === 401;
    if (isRefused && isSameSignIn()) await endSession();
    else console.warn(String(error));
  }
  return getAccessToken();
}
