import { useEffect, useEffectEvent } from 'react';
import { useTranslation } from 'react-i18next';
import { HelperTextList } from '@/components/fields/HelperTextList';
import { TextFieldBirth } from '@/components/fields/TextFieldBirth';
import { Button } from '@/design/buttons/Button';
import { useScreenFocus } from '@/hooks/useScreenFocus';
import type { DirectRoutes } from '@/navigation/routes';
import { useStackNavigation } from '@/navigation/useStackNavigation';
import { SignUpStep } from '../components/SignUpStep';
import { TermsConsent } from '../components/TermsConsent';
import { useBirth } from '../hooks/useBirth';
import { useSignupNavigate } from '../hooks/useSignupNavigate';
import { useAuthStore } from '../state/useAuthStore';

const startSession = () => useAuthStore.getState().setAuthStore('startSignupTime', Date.now());

/** The first step of a sign-up. Each look at it gives the steps their time anew. */
export function EmailSignUpBirth() {
  const { t } = useTranslation();
  const { params } = useStackNavigation<typeof DirectRoutes.BIRTH>().route;
  const { birth, textListError, isTermsAccepted, onExpireSignupSession, ...step } = useBirth();
  const { onNextStep } = useSignupNavigate();
  useScreenFocus({ onFocus: startSession });

  const tellExpiry = useEffectEvent(() => onExpireSignupSession(t('membership.sessionExpiredSignupErrorText')));
  useEffect(() => {
    if (params?.isSessionExpired) tellExpiry();
  }, [params]);

  const goOn = () =>
    onNextStep('birthday', `${birth.year}-${birth.month}-${birth.day}`, (message) => {
      onExpireSignupSession(message);
      // This is the first step already: the time starts again, and the member may press again.
      startSession();
    });

  return (
    <SignUpStep heading={t('membership.titleBirth')}>
      <TextFieldBirth
        birthValue={birth}
        onChangeBirthData={step.handleChangeBirthData}
        isErrorMode={textListError.length > 1}
        onFocusOut={step.onFocusOut}
      >
        <HelperTextList textList={textListError} />
      </TextFieldBirth>
      <TermsConsent value={isTermsAccepted} onChange={step.setIsTermsAccepted} />
      <Button
        size="48"
        width="100%"
        text={t('membership.nextButton')}
        disabled={step.isDisableNextButton}
        onPress={goOn}
      />
    </SignUpStep>
  );
}
