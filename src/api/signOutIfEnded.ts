import { endSession } from '@/stores/session';
import { useUserStore } from '@/stores/useUserStore';
import { Auth } from './endpoints/Auth';
import { ApiError } from './http/ApiError';

/** The server's codes for a stopped account or channel, and for a sign-in that belongs to nobody any more. */
const ENDED = ['API1004', 'API1005', 'API1006'];

/** Whether the server refuses whoever asks, whatever the request was about. */
export const hasEndedSignIn = (error: unknown): boolean => error instanceof ApiError && ENDED.includes(error.code);

let leaving: Promise<void> | undefined;

/**
 * For the errors of all queries and mutations: signs the member out when the server has ended the sign-in. Guests and
 * other errors change nothing, and what fails together signs out once.
 */
export async function signOutIfEnded(error: unknown): Promise<void> {
  if (!hasEndedSignIn(error) || !useUserStore.getState().userInfo) return;
  leaving ??= leave().finally(() => (leaving = undefined));
  await leaving;
}

/** Signs out. The server may refuse even that to a stopped account, but the session on the device ends all the same. */
async function leave(): Promise<void> {
  try {
    await Auth.signOut();
  } catch (error) {
    console.warn(String(error));
  }
  await endSession();
}
