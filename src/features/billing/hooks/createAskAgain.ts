import type { UseQueryResult } from '@tanstack/react-query';

/**
 * For a press that needs these answers: asks again for those that were lost, since nobody else does while the network
 * stays, also where an old one is still there. Call it while rendering, as a view hears only of what it reads there.
 */
export function createAskAgain(queries: Pick<UseQueryResult, 'error' | 'isEnabled' | 'refetch'>[]) {
  const lost = queries.filter(({ isEnabled, error }) => isEnabled && error && !error.code);
  // A request under way would otherwise be given up for a new one.
  return () => lost.forEach(({ refetch }) => void refetch({ cancelRefetch: false }));
}
