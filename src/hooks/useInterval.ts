import { useEffect, useEffectEvent } from 'react';

/** Calls back every `ms` milliseconds while the calling component is there, always with its latest callback. */
export function useInterval(callback: () => void, ms: number) {
  const onTick = useEffectEvent(callback);
  useEffect(() => {
    const timer = setInterval(onTick, ms);
    return () => clearInterval(timer);
  }, [ms]);
}
