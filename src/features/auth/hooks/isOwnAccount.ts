import type { SocialSignInResult } from '@/api/records/account';
import { useUserStore } from '@/stores/useUserStore';

/** Whether the member who is signed in here is the one who has just signed in at a provider. */
export const isOwnAccount = (result: SocialSignInResult) =>
  'userInfo' in result && result.userInfo.userNumber === useUserStore.getState().userInfo?.userNumber;
