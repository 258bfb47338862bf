import { LocaleInfo } from '@/i18n/LocaleInfo';
import { path } from '../http/address';
import { Api } from '../http/Api';
import { RefreshTokenApi } from '../http/getFreshToken';
import { UnAuthApi } from '../http/UnAuthApi';
import { withAnswer } from '../http/withAnswer';
import type { ChannelSuspension, SignInResult, SocialPlatform, SocialSignInResult } from '../records/account';
import { endpoints } from './endpoints';
import type { VerificationType } from './Verification';

/** What a sign-in provider gives. Apple's are the identity token and the authorisation code; the others give one. */
export interface ProviderTokens {
  platform: SocialPlatform;
  accessToken: string;
  refreshToken?: string;
}

export interface Credentials {
  email: string;
  password: string;
}

interface NewMember {
  birthday: string;
  email: string;
  channelId: string;
  nickname: string;
  isTermsAccepted: true;
}

export const Auth = endpoints({
  RefreshTokenApi,
  SignInApi: (body: Credentials) => withAnswer(UnAuthApi.post<SignInResult>('/member/auth/sign-in', body)),
  signOut: () => Api.post('/member/auth/sign-out'),
  SocialSignInApi: ({ platform, ...tokens }: ProviderTokens) =>
    withAnswer(UnAuthApi.post<SocialSignInResult>(path`/member/auth/social/${platform}`, tokens)),
  SignUpApi: (body: NewMember & { password: string }) =>
    withAnswer(UnAuthApi.post<SignInResult>('/member/auth/sign-up', body)),
  SocialSignUpApi: (body: NewMember & { socialToken: string }) =>
    withAnswer(UnAuthApi.post<SignInResult>('/member/auth/social/sign-up', body)),
  CheckChannelId: ({ channelId }: { channelId: string }) =>
    withAnswer(UnAuthApi.post<{ isValid: boolean }>('/channel/check-channelid', { channelId })),
  CheckNickname: ({ nickname }: { nickname: string }) =>
    withAnswer(UnAuthApi.post<{ isValid: boolean }>('/channel/check-nickname', { nickname })),
  /** Asks whether a channel's id or a nickname may be taken. */
  CheckName: (body: { channelId: string } | { nickname: string }) =>
    withAnswer(
      UnAuthApi.post<{ isValid: boolean }>(
        'channelId' in body ? '/channel/check-channelid' : '/channel/check-nickname',
        body,
      ),
    ),
  /** Sends a one-time code, or, given the code, checks it. */
  VerificationApi: (body: { email: string; code?: string }, type: VerificationType) =>
    UnAuthApi.post(path`/member/verification/${body.code ? 'check' : 'send'}/${type}`, body),
  ResetPassword: (body: { email: string; resetPassword: string }) => UnAuthApi.post('/member/reset-password', body),
  /** Why a channel is stopped, in the language of the device. */
  GetBlockInfo: (channelId: string) =>
    Api.get<ChannelSuspension>(path`/channel/block/info/${channelId}`, {
      headers: { lang: LocaleInfo.getCurrentLocales().languageTag },
    }),
  postAuthCheck: (body: Credentials) => Api.post('/member/auth/check', body),
  postSnsAuthCheck: ({ platform, ...tokens }: ProviderTokens) =>
    Api.post(path`/member/auth/social/${platform}/check`, tokens),
  /** Frees the address of a withdrawn account, named by its number. For the service's administrators. */
  unPenaltyWithdrawal: (id: number) => Api.delete(path`/member/auth/user/test/${id}`),
});
