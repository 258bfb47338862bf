import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { FormField } from '@/components/fields/FormField';
import { TitleGroup } from '@/components/headers/TitleGroup';
import { Text } from '@/design/Text';
import { Button } from '@/design/buttons/Button';
import { AuthForm } from '../components/AuthForm';
import { useOtpForgetPw } from '../hooks/useOtpForgetPw';

const CODE_LENGTH = 6;

/** Asks for the code that proves the address. */
export function ForgetPwOtp() {
  const { t } = useTranslation();
  const { email, field, timeDisplay, onOtpChange, onResend, checkOtp } = useOtpForgetPw();
  const isDisabled = field.value.length < CODE_LENGTH || field.errorMessage !== '';
  return (
    <AuthForm title={t('membership.titleForgetPw')}>
      <TitleGroup title={t('membership.titleForgetPwOtp')} description={t('membership.descriptionForgetPwOtp')} />
      <Text type="body/b_md_r" color="label/labelPrimary" style={styles.email}>
        {email}
      </Text>
      <FormField
        kind="code"
        field={field}
        placeholder={t('membership.otpPlaceholder')}
        autoFocus
        timeLeft={timeDisplay}
        returnKeyType="go"
        onChangeText={onOtpChange}
        onSubmitEditing={() => isDisabled || checkOtp()}
      />
      <Button hierarchy="secondary" size="48" width="100%" text={t('membership.resend')} onPress={onResend} />
      <Button size="48" width="100%" text={t('membership.nextButton')} disabled={isDisabled} onPress={checkOtp} />
    </AuthForm>
  );
}

const styles = StyleSheet.create({ email: { textAlign: 'center' } });
