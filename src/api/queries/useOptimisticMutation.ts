import type { QueryClient, QueryKey } from '@tanstack/react-query';
import type { MutationOptions } from './createMutation';
import { tellLoss } from './tellLoss';
import { useSingleMutation } from './useSingleMutation';

interface Change<Record, Variables> {
  /** The key of the one cached record that changes. */
  queryKey: QueryKey | ((variables: Variables) => QueryKey);
  send: (variables: Variables) => Promise<unknown>;
  /** Returns a changed copy. The record itself must stay as it is, since it comes back when the server refuses. */
  change: (record: Record) => Record;
  /** Called after the server's answer, to fetch the queries again that the change concerns. */
  refresh: (client: QueryClient) => void;
}

/** What to do after the server's answer, settled at the press: the hook may serve another record by then. */
interface Press {
  takeBack: () => void;
  refresh: () => void;
}

export type OptimisticOptions<Variables> = MutationOptions<unknown, Variables, Press>;

/**
 * Shows a change before the server has answered, and takes it back when the server refuses or can't be reached. While
 * the record isn't there yet, the request goes out alone.
 */
export function useOptimisticMutation<Record, Variables>(
  { queryKey, send, change, refresh }: Change<Record, Variables>,
  options?: OptimisticOptions<Variables>,
) {
  return useSingleMutation({
    mutationFn: (variables: Variables) => send(variables),
    onMutate: async (variables, { client }) => {
      const key = typeof queryKey === 'function' ? queryKey(variables) : queryKey;
      // An answer that this query still waits for would bring the old state back.
      await client.cancelQueries({ queryKey: key });
      const before = client.getQueryData<Record>(key);
      if (before) client.setQueryData(key, change(before));
      return { takeBack: () => void client.setQueryData(key, before), refresh: () => refresh(client) };
    },
    onError(error, _variables, press) {
      press?.takeBack();
      tellLoss(error);
    },
    onSettled: (_data, _error, _variables, press) => press?.refresh(),
    ...options,
  });
}
