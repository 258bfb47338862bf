import type { QueryClient } from '@tanstack/react-query';

/**
 * Queries for what the member may buy or give, and for whom they follow: an answer for the old channel must never decide
 * for the new one.
 */
const own = ['firstPolicy-subscribe', 'payPolicy-subscribe', 'firstPolicy-gem', 'payPolicy-gem', 'follow-channel-list'];

/** Fetches again what the server has told the old channel. The switch itself brings the member's own record. */
export function refreshForChannel(client: QueryClient) {
  for (const name of own) void client.resetQueries({ queryKey: [name] });
  void client.invalidateQueries({
    predicate: ({ queryKey: [name] }) => name !== 'member' && !own.includes(String(name)),
  });
}
