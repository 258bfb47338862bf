import type { QueryClient, QueryKey } from '@tanstack/react-query';
import type { MutationOptions } from './createMutation';
import { useSingleMutation } from './useSingleMutation';

interface Change<Record, Variables> {
  /** The key of the one cached record that changes. */
  queryKey: QueryKey | ((variables: Variables) => QueryKey);
  send: (variables: Variables) => Promise<unknown>;
  /** Returns a changed copy: a refusal brings the record itself back. */
  change: (record: Record) => Record;
  /** Has fetched again what the change concerns. */
  refresh: (client: QueryClient) => void;
}

/**
 * Shows a change before the server has answered, and takes it back when the server refuses. While the record isn't
 * there yet, the request goes out alone.
 */
export function useOptimisticMutation<Record, Variables>(
  { queryKey, send, change, refresh }: Change<Record, Variables>,
  options?: MutationOptions<unknown, Variables, Record | undefined>,
) {
  const getKey = (variables: Variables) => (typeof queryKey === 'function' ? queryKey(variables) : queryKey);
  return useSingleMutation({
    mutationFn: (variables: Variables) => send(variables),
    onMutate: async (variables, { client }) => {
      const key = getKey(variables);
      // An answer that is on its way still tells the old state.
      await client.cancelQueries({ queryKey: key });
      const before = client.getQueryData<Record>(key);
      if (before) client.setQueryData(key, change(before));
      return before;
    },
    onError: (_error, variables, before, { client }) => {
      client.setQueryData(getKey(variables), before);
    },
    onSettled: (_data, _error, _variables, _before, { client }) => refresh(client),
    ...options,
  });
}
