import { useQuery } from '@tanstack/react-query';
import type { VerificationType } from '@/api/endpoints/Verification';
import { Auth } from '@/api/endpoints/Auth';
import { Verification } from '@/api/endpoints/Verification';
import { createMutation } from '@/api/queries/createMutation';

export const useSignInMutation = createMutation(Auth.SignInApi);
export const useSignUpMutation = createMutation(Auth.SignUpApi);
export const useSocialSignInMutation = createMutation(Auth.SocialSignInApi);
export const useSocialSignUpMutation = createMutation(Auth.SocialSignUpApi);
export const useCheckChannelIdMutation = createMutation(Auth.CheckChannelId);
export const useCheckNicknameMutation = createMutation(Auth.CheckNickname);
export const useResetPasswordMutation = createMutation(Auth.ResetPassword);
export const usePostAuthCheckMutation = createMutation(Auth.postAuthCheck);
export const usePostSnsAuthCheckMutation = createMutation(Auth.postSnsAuthCheck);

interface Verified<Params> {
  params: Params;
  type: VerificationType;
}

export const useVerificationAuthSendMutation = createMutation(({ params, type }: Verified<{ email: string }>) =>
  Verification.AuthSend(params, type),
);
export const useVerificationUnAuthSendMutation = createMutation(({ params, type }: Verified<{ email: string }>) =>
  Verification.UnAuthSend(params, type),
);
export const useVerificationCheckMutation = createMutation(
  ({ params, type }: Verified<{ email: string; code: string }>) => Verification.Check(params, type),
);

/** Why a channel is stopped, and for how long. */
export const useGetBlockInfoQuery = (channelId = '') =>
  useQuery({
    queryKey: ['getBlockInfo', channelId],
    queryFn: () => Auth.GetBlockInfo(channelId),
    enabled: channelId !== '',
  });
