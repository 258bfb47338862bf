import { path } from '../http/address';
import { Api } from '../http/Api';
import { UnAuthApi } from '../http/UnAuthApi';
import { endpoints } from './endpoints';

export type VerificationType = 'sign-up' | 'reset-password' | 'change';

/** One-time codes by e-mail. */
export const Verification = endpoints({
  AuthSend: (body: { email: string }, type: VerificationType) =>
    Api.post(path`/member/verification/send/${type}`, body),
  UnAuthSend: (body: { email: string }, type: VerificationType) =>
    UnAuthApi.post(path`/member/verification/send/${type}`, body),
  Check: (body: { email: string; code: string }, type: VerificationType) =>
    UnAuthApi.post(path`/member/verification/check/${type}`, body),
});
