import type { DefaultError, UseMutationOptions } from '@tanstack/react-query';
import { useUserStore } from '@/stores/useUserStore';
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

/**
 * Makes a mutation hook for what a member gives or publishes. While one such request runs, the same member can't send
 * another one; the next member on this device can.
 */
export function createMemberMutation<Data, Variables>(send: (variables: Variables) => Promise<Data>, name: string) {
  const useWrite = createMutation(send, { mutationKey: [name] });
  return function useMemberMutation(options?: MutationOptions<Data, Variables>) {
    const member = useUserStore(({ userInfo }) => userInfo?.userNumber);
    return useWrite({ ...options, mutationKey: [name, member] });
  };
}
