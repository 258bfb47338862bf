import { useEffect, useRef } from 'react';
import { Log } from '@/api/endpoints/Log';

/** Reports that a view without a route was opened, such as "/live/ann", once its `pageType` is known. */
export function usePageLogger(pageType?: string) {
  const isLogged = useRef(false);
  useEffect(() => {
    if (isLogged.current || !pageType) return;
    isLogged.current = true;
    Log.postPageViewLog({ pageType }).catch((error: unknown) => console.warn(String(error)));
  }, [pageType]);
}
