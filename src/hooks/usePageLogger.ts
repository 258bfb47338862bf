import { Log } from '@/api/endpoints/Log';
import { useMount } from './useMount';

/** Reports that a page which is no route has opened, such as "/live/ann". */
export const usePageLogger = (pageType: string) =>
  useMount(() => {
    Log.postPageViewLog({ pageType }).catch((error: unknown) => console.warn(String(error)));
  });
