import { useEffect, useRef } from 'react';
import { Log } from '@/api/endpoints/Log';

/** Reports the opening of a view that has no route, such as "/live/ann", as that of a screen: once, when it has a name. */
export function usePageLogger(pageType?: string) {
  const isLogged = useRef(false);
  useEffect(() => {
    if (isLogged.current || !pageType) return;
    isLogged.current = true;
    Log.postPageViewLog({ pageType }).catch((error: unknown) => console.warn(String(error)));
  }, [pageType]);
}
