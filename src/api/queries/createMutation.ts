import type { DefaultError, UseMutationOptions } from '@tanstack/react-query';
import { useSingleMutation } from './useSingleMutation';

export type MutationOptions<Data, Variables, Kept = unknown> = Omit<
  UseMutationOptions<Data, DefaultError, Variables, Kept>,
  'mutationFn'
>;

/**
 * A mutation hook over one operation. What the caller hands in is laid over the hook's own options name by name: an
 * `onSettled` takes the place of the hook's.
 */
export const createMutation = <Data, Variables = void>(
  send: (variables: Variables) => Promise<Data>,
  own?: MutationOptions<Data, Variables>,
) =>
  function useEndpointMutation(options?: MutationOptions<Data, Variables>) {
    return useSingleMutation({ mutationFn: (variables: Variables) => send(variables), ...own, ...options });
  };
