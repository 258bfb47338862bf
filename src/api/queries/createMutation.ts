import type { DefaultError, UseMutationOptions } from '@tanstack/react-query';
import { tellLoss } from './tellLoss';
import { useSingleMutation } from './useSingleMutation';

export type MutationOptions<Data, Variables, Kept = unknown> = Omit<
  UseMutationOptions<Data, DefaultError, Variables, Kept>,
  'mutationFn'
>;

/**
 * A mutation hook over one operation. What the caller hands in is laid over the hook's own options name by name: an
 * `onSettled` takes the place of the hook's. What runs under a key may outlast its screen: unless somebody hands in an
 * `onError`, the person hears when it got lost.
 */
export const createMutation = <Data, Variables = void>(
  send: (variables: Variables) => Promise<Data>,
  own?: MutationOptions<Data, Variables>,
) =>
  function useEndpointMutation(options?: MutationOptions<Data, Variables>) {
    return useSingleMutation({
      mutationFn: (variables: Variables) => send(variables),
      onError: own?.mutationKey ? tellLoss : undefined,
      ...own,
      ...options,
    });
  };
