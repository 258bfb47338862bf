import { useTranslation } from 'react-i18next';
import { FormField } from '@/components/fields/FormField';
import { Text } from '@/design/Text';
import { Button } from '@/design/buttons/Button';
import { AuthForm } from '../components/AuthForm';
import { useEmailForgetPw } from '../hooks/useEmailForgetPw';

/** Asks whose password is forgotten. */
export function ForgetPwEmail() {
  const { t } = useTranslation();
  const { field, isDisableNextButton, checkEmail, ...step } = useEmailForgetPw();
  return (
    <AuthForm title={t('membership.titleForgetPw')}>
      <Text role="heading" type="heading/h_lg_b" color="label/labelPrimary">
        {t('membership.passwordCheckForgetPasswordText')}
      </Text>
      <FormField
        kind="email"
        field={field}
        placeholder={t('membership.emailPlaceholder')}
        autoFocus
        returnKeyType="go"
        onChangeText={step.onEmailChange}
        onBlur={step.onEmailEndEditing}
        onClear={step.onReset}
        onSubmitEditing={() => (isDisableNextButton ? step.onEmailEndEditing() : checkEmail())}
      />
      <Button
        size="48"
        width="100%"
        text={t('membership.nextButton')}
        disabled={isDisableNextButton}
        onPress={checkEmail}
      />
    </AuthForm>
  );
}
