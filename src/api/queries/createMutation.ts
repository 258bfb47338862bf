import type { DefaultError, UseMutationOptions } from '@tanstack/react-query';
import { useSingleMutation } from './useSingleMutation';

export type MutationOptions<Data, Variables, Kept = unknown> = Omit<
  UseMutationOptions<Data, DefaultError, Variables, Kept>,
  'mutationFn'
>;

/**
 * Makes a mutation hook for one request. A caller's option replaces the hook's own of the same name, such as
 * `onSettled`.
 */
export const createMutation = <Data, Variables = void>(
  send: (variables: Variables) => Promise<Data>,
  own?: MutationOptions<Data, Variables>,
) =>
  function useEndpointMutation(options?: MutationOptions<Data, Variables>) {
    return useSingleMutation({ mutationFn: (variables: Variables) => send(variables), ...own, ...options });
  };
