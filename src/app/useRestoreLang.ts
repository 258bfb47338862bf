import { useEffect } from 'react';
import { Member } from '@/api/endpoints/Member';
import { loadCategories } from '@/hooks/categories/loadCategories';
import { initInAppConnection } from '@/hooks/inAppConnection';
import { endSession } from '@/stores/session';
import { hasRefreshToken } from '@/stores/sessionTokens';
import { useUserStore } from '@/stores/useUserStore';
import { checkVersion } from './checkVersion';
import { restoreLocale } from './restoreLocale';

/**
 * Brings the stored member up to date. Somebody who has signed in, out or over to another channel meanwhile stays. A
 * backup brings the member to a new phone but not the tokens, without which the server refuses everything.
 */
async function refreshMember() {
  const before = useUserStore.getState();
  if (!(await hasRefreshToken())) return before.userInfo && endSession();
  const { user, channel, wallet } = await Member.GetMeInfo();
  const { userInfo, channel: currentChannel, lastLoginPlatform, setUser } = useUserStore.getState();
  if (userInfo !== before.userInfo || currentChannel !== before.channel) return;
  setUser({ userInfo: user, channel, wallet: wallet ?? 0, lastLoginPlatform });
}

/** One after the other, and none at the cost of the next. Screens ask for their own content meanwhile. */
async function restore() {
  for (const step of [restoreLocale, checkVersion, refreshMember, loadCategories, initInAppConnection]) {
    try {
      await step();
    } catch (error) {
      console.warn('start', String(error));
    }
  }
}

export function useRestoreLang() {
  useEffect(() => void restore(), []);
}
