import { encryptedStorageClear, getRefreshToken } from './sessionTokens';
import { useUserStore } from './useUserStore';

type Listener = () => void;

const listeners = new Set<Listener>();

/** Hears that the member was signed out on this device, for whatever reason. Returns the removal of the listener. */
export function onSessionEnd(listener: Listener): () => void {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

let ending: Promise<void> | undefined;

/**
 * Signs the member out on this device; telling the server is the caller's part. The refused token, the stopped account
 * and the pressed sign-out all end here. It runs once at a time and changes nothing while nobody is signed in.
 */
export function endSession(): Promise<void> {
  ending ??= end().finally(() => (ending = undefined));
  return ending;
}

async function end(): Promise<void> {
  const { persist, getState } = useUserStore;
  /** A record that is still being read would bring the member back. */
  if (!persist.hasHydrated()) await persist.rehydrate();
  const { userInfo, resetUserInfo } = getState();
  if (!userInfo && !(await getRefreshToken())) return;
  await encryptedStorageClear().catch((error: unknown) => console.error('session end', error));
  resetUserInfo();
  listeners.forEach(tell);
}

/** What fails in one listener keeps nothing from the others. */
function tell(listener: Listener) {
  try {
    listener();
  } catch (error) {
    console.error('session end', error);
  }
}
