import { useTranslation } from 'react-i18next';
import { useStackNavigation } from '@/navigation/useStackNavigation';
import { useAuthStore } from '../state/useAuthStore';
import type { StepResult } from './signUpSession';
import { isSessionOver, toNextStep } from './signUpSession';

/** A step's way to say that the time for the sign-up is over. */
type OnExpire = (message: string) => void;

/** What the steps of a sign-up have gathered, and the way from one to the next. */
export function useSignupNavigate() {
  const { t } = useTranslation();
  const { navigation } = useStackNavigation();
  const { setAuthStore, resetAuthStore: _, ...signUp } = useAuthStore();

  const onExpireSignupSession = (onExpire?: OnExpire) => {
    const isOver = isSessionOver(useAuthStore.getState().startSignupTime, Date.now());
    if (isOver) onExpire?.(t('membership.sessionExpiredSignupErrorText'));
    return isOver;
  };

  const onNextStep = (key: StepResult, value: string, onExpire?: OnExpire) => {
    if (onExpireSignupSession(onExpire)) return;
    setAuthStore(key, value);
    navigation.navigate(toNextStep(key, useAuthStore.getState()));
  };

  return { ...signUp, onExpireSignupSession, onNextStep };
}
