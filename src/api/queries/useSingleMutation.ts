import { hashKey, useIsMutating, useMutation, useQueryClient } from '@tanstack/react-query';
import type {
  DefaultError,
  MutationFilters,
  UseMutateAsyncFunction,
  UseMutateFunction,
  UseMutationOptions,
} from '@tanstack/react-query';
import { useCallback, useRef } from 'react';

const under = (key: string | undefined): MutationFilters => ({
  predicate: ({ options: { mutationKey } }) => !!key && !!mutationKey && hashKey(mutationKey) === key,
});

/**
 * One press, one request: `mutate` drops a call whose variables equal those of one still running, since a second press
 * comes before the first one shows. For callers that await `mutateAsync` there is `useOneAtATime`.
 *
 * With a `mutationKey`, nothing is sent while a mutation with the same key runs anywhere in the application, and
 * `isPending` is true meanwhile.
 */
export function useSingleMutation<Data, Variables = void, Kept = unknown>(
  options: UseMutationOptions<Data, DefaultError, Variables, Kept>,
) {
  const client = useQueryClient();
  const key = options.mutationKey && hashKey(options.mutationKey);
  const isKeyTaken = useIsMutating(under(key)) > 0;
  const mutation = useMutation(options);
  const send = mutation.mutateAsync;

  const mutateAsync = useCallback<UseMutateAsyncFunction<Data, DefaultError, Variables, Kept>>(
    async (...call) => {
      if (client.isMutating(under(key)) > 0) throw new Error(`Still on its way: ${key}`);
      return send(...call);
    },
    [client, key, send],
  );

  const running = useRef(new Set<string>());
  const mutate = useCallback<UseMutateFunction<Data, DefaultError, Variables, Kept>>(
    (...call) => {
      const request = hashKey([key, call[0]]);
      if (running.current.has(request)) return;
      running.current.add(request);
      /** The mutation's own callbacks have dealt with a failure already. */
      const end = () => void running.current.delete(request);
      mutateAsync(...call).then(end, end);
    },
    [key, mutateAsync],
  );

  return { ...mutation, isPending: mutation.isPending || isKeyTaken, mutate, mutateAsync };
}
