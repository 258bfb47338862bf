import { Log } from '@/api/endpoints/Log';
import { useMount } from './useMount';

/** Reports the opening of a view that has no route, such as "/live/ann", as that of a screen. */
export const usePageLogger = (pageType: string) =>
  useMount(() => {
    Log.postPageViewLog({ pageType }).catch((error: unknown) => console.warn(String(error)));
  });
