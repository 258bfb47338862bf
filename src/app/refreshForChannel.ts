import type { QueryClient } from '@tanstack/react-query';

/** What the member may buy or give: an old answer must not decide for another channel, not even for a moment. */
const policies = ['firstPolicy-subscribe', 'payPolicy-subscribe', 'firstPolicy-gem', 'payPolicy-gem'];

/** All that the server told the member it told as to the channel before. Their own record is fetched by the switch. */
export function refreshForChannel(client: QueryClient) {
  for (const policy of policies) void client.resetQueries({ queryKey: [policy] });
  void client.invalidateQueries({
    predicate: ({ queryKey: [name] }) => name !== 'member' && !policies.includes(String(name)),
  });
}
