import { useQueryClient } from '@tanstack/react-query';
import { useCallback, useEffect, useState } from 'react';
import { clearDiskCache, clearMemoryCache } from '@/platform/image';

const warn = (error: unknown) => console.warn('picture cache', String(error));

/**
 * Pull to refresh: everything on the screen is fetched anew, pictures too. The spinner keeps to its own time, whether
 * or not all has arrived.
 */
export function useRefresh(duration = 1000, callback?: () => void) {
  const client = useQueryClient();
  const [refreshing, setRefreshing] = useState(false);

  useEffect(() => {
    if (!refreshing) return;
    const timer = setTimeout(() => setRefreshing(false), duration);
    return () => clearTimeout(timer);
  }, [refreshing, duration]);

  const onRefresh = useCallback(() => {
    clearMemoryCache().catch(warn);
    clearDiskCache().catch(warn);
    callback?.();
    setRefreshing(true);
    void client.invalidateQueries();
  }, [client, callback]);

  return { refreshing, onRefresh };
}
