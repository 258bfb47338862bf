import { useQuery } from '@tanstack/react-query';
import { Member } from '@/api/endpoints/Member';
import { createMutation } from '@/api/queries/createMutation';

/** The member's own record. Whatever may change it invalidates "member". */
export const useGetMemberMeQuery = () => useQuery({ queryKey: ['member'], queryFn: () => Member.GetMeInfo() });

/** Every device on which the account is or was signed in. */
export const useGetLoginHistory = () =>
  useQuery({ queryKey: ['login-history'], queryFn: () => Member.getLoginHistory() });

/** The reasons for leaving that a member may choose from. */
export const useGetUnregisterQuery = () =>
  useQuery({ queryKey: ['unregister'], queryFn: () => Member.getUnregister() });

export const usePatchMeInfoMutation = createMutation(Member.PatchMeInfo);
export const usePutPassword = createMutation(Member.putPassword);
export const usePostLogoutDevice = createMutation(Member.postLogoutDevice);
export const useDeleteMeMutation = createMutation(Member.deleteMe);
