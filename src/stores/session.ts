import type { ChannelSwitchResult, SignInResult } from '@/api/records/account';
import { encryptedStorageClear, getRefreshToken, setAccessToken, setRefreshToken } from './sessionTokens';
import { useUserStore } from './useUserStore';

/** An event with its listeners. An error in one listener doesn't keep the event from the others. */
function createEvent<Details extends unknown[]>(name: string) {
  const listeners = new Set<(...details: Details) => void>();
  return {
    /** Returns the removal of the listener. */
    listen(listener: (...details: Details) => void): () => void {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
    announce(...details: Details) {
      for (const listener of listeners) {
        try {
          listener(...details);
        } catch (error) {
          console.error(name, error);
        }
      }
    },
  };
}

const start = createEvent<[SignInResult]>('session start');
const channelSwitch = createEvent<[Pick<ChannelSwitchResult, 'accessToken' | 'channel'>]>('channel switch');
const otherChannel = createEvent<[]>('other channel');
const end = createEvent<[]>('session end');

/** Hears of every sign-in and sign-up, once the member and the tokens are kept. */
export const onSessionStart = start.listen;

/** Hears that the member acts through another channel from now on, with the tokens that belong to it. */
export const onChannelSwitch = channelSwitch.listen;

/** Call this once the new channel and its tokens are stored. */
export const announceChannelSwitch = channelSwitch.announce;

/** Hears that the server knows the member by another channel than this device does. */
export const onOtherChannel = otherChannel.listen;
export const announceOtherChannel = otherChannel.announce;

/** Hears that the member was signed out on this device, for whatever reason. */
export const onSessionEnd = end.listen;

/**
 * Signs in wholly or not at all: tokens without a member would be sent for a guest, and a member without tokens would
 * be refused everything. If the access token can't be read, the refresh token brings the next one.
 */
export async function startSession(result: SignInResult): Promise<void> {
  const { accessToken, refreshToken, userInfo, channel } = result;
  if (!userInfo || !refreshToken) throw new Error('The reply lacks the member or the tokens');
  try {
    await setRefreshToken(refreshToken);
    await setAccessToken(accessToken);
  } catch (error) {
    await encryptedStorageClear().catch(() => undefined);
    throw error;
  }
  useUserStore.getState().setUser({ userInfo, channel, lastLoginPlatform: userInfo.socialPlatform });
  start.announce(result);
}

let ending: Promise<void> | undefined;

/**
 * Signs the member out on this device; telling the server is the caller's part. The refused token, the stopped account
 * and the pressed sign-out all end here. It runs once at a time and changes nothing while nobody is signed in.
 */
export function endSession(): Promise<void> {
  ending ??= signOut().finally(() => (ending = undefined));
  return ending;
}

async function signOut(): Promise<void> {
  const { persist, getState } = useUserStore;
  /** If the stored member were still being read, they would come back after the sign-out. */
  if (!persist.hasHydrated()) await persist.rehydrate();
  const { userInfo, resetUserInfo } = getState();
  if (!userInfo && !(await getRefreshToken())) return;
  await encryptedStorageClear().catch((error: unknown) => console.error('session end', error));
  resetUserInfo();
  end.announce();
}
