import { useMemo } from 'react';
import { useTheme } from '@/design/useTheme';
import { useRefresh } from '@/hooks/lists/useRefresh';
import { RefreshControl } from '@/platform/refresh';

/** `useRefresh` with the spinner that a list takes. `top` is the height of what lies over the list's top. */
export function usePullToRefresh(top = 0, callback?: () => void) {
  const { theme } = useTheme();
  const { refreshing, onRefresh } = useRefresh(undefined, callback);
  // Memoised, since a list of cards draws again whenever one of its props changes.
  const refreshControl = useMemo(
    () => (
      <RefreshControl
        refreshing={refreshing}
        onRefresh={onRefresh}
        progressViewOffset={top}
        color={theme['accent/accentPrimary']}
        backgroundColor={theme['container/ctnBgQuaternary']}
      />
    ),
    [refreshing, onRefresh, top, theme],
  );
  return { refreshing, refreshControl };
}
