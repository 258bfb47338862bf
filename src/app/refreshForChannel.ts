import type { QueryClient } from '@tanstack/react-query';

/** Queries for what the member may buy or give: an answer for the old channel must never decide for the new one. */
const policies = ['firstPolicy-subscribe', 'payPolicy-subscribe', 'firstPolicy-gem', 'payPolicy-gem'];

/** Fetches again what the server has told the old channel. The switch itself brings the member's own record. */
export function refreshForChannel(client: QueryClient) {
  for (const policy of policies) void client.resetQueries({ queryKey: [policy] });
  void client.invalidateQueries({
    predicate: ({ queryKey: [name] }) => name !== 'member' && !policies.includes(String(name)),
  });
}
