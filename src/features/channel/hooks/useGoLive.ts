import { useCallback } from 'react';
import { DirectRoutes } from '@/navigation/routes';
import { useStackNavigation } from '@/navigation/useStackNavigation';

/** Leads the owner of an empty channel to the studio. */
export function useGoLive() {
  const { navigation } = useStackNavigation();
  return useCallback(() => navigation.navigate(DirectRoutes.BROADCAST), [navigation]);
}
