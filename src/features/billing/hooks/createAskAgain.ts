import type { UseQueryResult } from '@tanstack/react-query';
import { isLost } from '@/api/isLost';

/**
 * For a press that needs these answers: asks again for those that were lost, since nobody else does while the network
 * stays. Call it while rendering, as a view hears only of what it reads there.
 */
export function createAskAgain(queries: Pick<UseQueryResult, 'data' | 'error' | 'isEnabled' | 'refetch'>[]) {
  const lost = queries.filter((query) => query.isEnabled && isLost(query));
  return () => lost.forEach(({ refetch }) => void refetch());
}
