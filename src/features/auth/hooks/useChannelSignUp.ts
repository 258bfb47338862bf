import { useTranslation } from 'react-i18next';
import type { SignInResult } from '@/api/records/account';
import { useCheckNetwork } from '@/hooks/useCheckNetwork';
import { useOneAtATime } from '@/hooks/useOneAtATime';
import { DirectRoutes } from '@/navigation/routes';
import { useStackNavigation } from '@/navigation/useStackNavigation';
import { keyboard } from '@/platform/keyboard';
import { useUserStore } from '@/stores/useUserStore';
import { useChannelForm } from '../useChannelForm';
import { useSignUpMutation, useSocialSignUpMutation } from './authQueries';
import { useSignupNavigate } from './useSignupNavigate';
import { useSuccessAuth } from './useSuccessAuth';

/** The last step of a sign-up: names the first channel and makes the account. */
export function useChannelSignUp() {
  const { t } = useTranslation();
  const { navigation } = useStackNavigation();
  const { warn, refuseChannel, canMakeChannel, ...channel } = useChannelForm();
  const { birthday, email, password, socialToken, onExpireSignupSession } = useSignupNavigate();
  const { onSuccessAuth } = useSuccessAuth();
  const { onDisconnectedNetwork } = useCheckNetwork();
  const emailSignUp = useSignUpMutation();
  const socialSignUp = useSocialSignUpMutation();
  const oneAtATime = useOneAtATime();

  const finish = async (result: SignInResult) => {
    if (await onSuccessAuth(result)) return;
    emailSignUp.reset();
    socialSignUp.reset();
    warn(t('vod.settingAlarmAgainTryToastMsg'));
  };

  const signUp = () => {
    const member = { birthday, email, ...channel.names, isTermsAccepted: true } as const;
    return socialToken
      ? socialSignUp.mutateAsync({ ...member, socialToken })
      : emailSignUp.mutateAsync({ ...member, password });
  };

  const submit = async () => {
    if (onDisconnectedNetwork(warn)) return;
    if (onExpireSignupSession(warn)) return keyboard.dismiss();
    // The values of the steps before are gone if the sign-in screen was opened meanwhile.
    const isComplete = birthday && email && (password || socialToken);
    if (channel.isNicknameField && !isComplete) {
      return navigation.navigate(DirectRoutes.BIRTH, { isSessionExpired: true });
    }
    if (!(await canMakeChannel())) return;
    const { userInfo } = useUserStore.getState();
    /** The answer may take long without a connection. Somebody who has signed in meanwhile stays signed in. */
    const isWanted = () => useUserStore.getState().userInfo === userInfo;
    await signUp().then((result) => (isWanted() ? finish(result) : undefined), refuseChannel);
  };

  return {
    ...channel,
    isEmailPending: emailSignUp.isPending,
    isSnsPending: socialSignUp.isPending,
    /** The account is made, and the screen about to leave. */
    isDone: emailSignUp.isSuccess || socialSignUp.isSuccess,
    onNextButtonPress: () => oneAtATime(submit),
  };
}
