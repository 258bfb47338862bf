import { Share } from 'react-native';
import { nextReturn } from '../appState/nextReturn';
import { inOwnWindow } from '../appState/ownWindow';
import { IsIos } from '../system';
import type { OnShare } from './types';

export const onShare: OnShare = async ({ title, url, callback }) => {
  try {
    const result = await inOwnWindow(Share.share(IsIos ? { url } : { title, message: url }));
    // Android answers before its sheet comes up.
    if (!IsIos) void inOwnWindow(nextReturn());
    if (result.action === Share.sharedAction && result.activityType) callback?.();
  } catch (error) {
    console.warn('share', String(error));
  }
};
