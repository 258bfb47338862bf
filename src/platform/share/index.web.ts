import { copyText } from '../clipboard';
import type { OnShare } from './types';

const isDismissal = (error: unknown) => error instanceof DOMException && error.name === 'AbortError';

/** Browsers without a share sheet copy the link. */
export const onShare: OnShare = async ({ title, url, callback }) => {
  try {
    if ('share' in navigator) await navigator.share({ title, url });
    else await copyText(url);
    callback?.();
  } catch (error) {
    if (!isDismissal(error)) console.warn('share', String(error));
  }
};
