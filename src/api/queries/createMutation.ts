import type { DefaultError, UseMutationOptions } from '@tanstack/react-query';
import { tellLoss } from './tellLoss';
import { useSingleMutation } from './useSingleMutation';

export type MutationOptions<Data, Variables, Kept = unknown> = Omit<
  UseMutationOptions<Data, DefaultError, Variables, Kept>,
  'mutationFn'
>;

/**
 * Makes a mutation hook for one request. A caller's option replaces the hook's own of the same name, such as
 * `onSettled`. A request with a `mutationKey` may outlast its screen: unless somebody hands in an `onError`, the person
 * is told when it gets lost.
 */
export const createMutation = <Data, Variables = void>(
  send: (variables: Variables) => Promise<Data>,
  own?: Omit<MutationOptions<Data, Variables>, 'onMutate'>,
) =>
  function useEndpointMutation<Kept>(options?: MutationOptions<Data, Variables, Kept>) {
    return useSingleMutation<Data, Variables, Kept>({
      mutationFn: (variables: Variables) => send(variables),
      onError: own?.mutationKey ? tellLoss : undefined,
      ...own,
      ...options,
    });
  };
