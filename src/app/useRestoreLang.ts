import { useEffect } from 'react';
import { askAtEachChance } from '@/api/askAtEachChance';
import { Member } from '@/api/endpoints/Member';
import { loadCategories } from '@/hooks/categories/loadCategories';
import { initInAppConnection } from '@/hooks/inAppConnection';
import { endSession } from '@/stores/session';
import { hasRefreshToken } from '@/stores/sessionTokens';
import { useUserStore } from '@/stores/useUserStore';
import { checkVersion } from './checkVersion';
import { restoreLocale } from './restoreLocale';

/**
 * Brings the stored member up to date, unless somebody has signed in, out or over to another channel meanwhile. A
 * member whom a backup has brought to a new phone without the tokens is signed out: the server would refuse them
 * everything.
 */
async function refreshMember() {
  const before = useUserStore.getState();
  if (!(await hasRefreshToken())) return before.userInfo && endSession();
  const { user, channel, wallet } = await Member.GetMeInfo();
  const { userInfo, channel: currentChannel, lastLoginPlatform, setUser } = useUserStore.getState();
  if (userInfo !== before.userInfo || currentChannel !== before.channel) return;
  setUser({ userInfo: user, channel, wallet: wallet ?? 0, lastLoginPlatform });
}

const steps = [
  restoreLocale,
  () => askAtEachChance(checkVersion),
  refreshMember,
  loadCategories,
  initInAppConnection,
];

/** Runs the steps one after the other, also when one of them fails. Screens ask for their own content meanwhile. */
async function restore() {
  for (const step of steps) {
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
