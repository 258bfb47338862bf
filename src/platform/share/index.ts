import { Share } from 'react-native';
import { IsIos } from '../system';
import type { OnShare } from './types';

export const onShare: OnShare = async ({ title, url, callback }) => {
  try {
    const result = await Share.share(IsIos ? { url } : { title, message: url });
    if (result.action === Share.sharedAction && result.activityType) callback?.();
  } catch (error) {
    console.warn('share', String(error));
  }
};
