import { path } from '../http/address';
import { Api } from '../http/Api';
import { withAnswer } from '../http/withAnswer';
import type { LoginHistoryEntry, MeInfo, SavedLocale, UnregisterReason } from '../records/account';
import { endpoints } from './endpoints';

export const Member = endpoints({
  GetMeInfo: () => Api.get<MeInfo>('/member/me'),
  /** Takes the changed setting alone. */
  PatchMeInfo: (body: Partial<SavedLocale> & { email?: string }) =>
    withAnswer(Api.patch<SavedLocale>('/member/me', body)),
  putPassword: (body: { currentPassword: string; changePassword: string }) => Api.put('/member/password', body),
  deleteMe: (body: { isTermsTerminationAccepted: true; unRegisterReason: { code: number } }) =>
    Api.delete('/member/me', body),
  getLoginHistory: () => Api.get<{ clientEnvInfo: LoginHistoryEntry[] }>('/member/client'),
  postLogoutDevice: (idx: number) => Api.post(path`/member/client/logout?clientIdx=${idx}`),
  getUnregister: () => Api.get<{ getUnregisterReason: UnregisterReason[] }>('/member/unregister/reason'),
});
