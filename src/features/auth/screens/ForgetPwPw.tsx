import { useTranslation } from 'react-i18next';
import { FormField } from '@/components/fields/FormField';
import { Text } from '@/design/Text';
import { Button } from '@/design/buttons/Button';
import { AuthForm } from '../components/AuthForm';
import { usePwForgetPw } from '../hooks/usePwForgetPw';

/** Asks for the new password. */
export function ForgetPwPw() {
  const { t } = useTranslation();
  const { form, lines, isAllowed, isPending, onPasswordChange, resetPassword } = usePwForgetPw();
  return (
    <AuthForm title={t('membership.titleForgetPw')} isPending={isPending}>
      <Text type="body/b_md_r" color="label/labelSecondary">
        {t('membership.titleForgetPwPw')}
      </Text>
      <FormField
        kind="password"
        field={form.password}
        placeholder={t('membership.placeholderForgetPwPw')}
        autoFocus
        autoComplete="new-password"
        returnKeyType="go"
        lines={lines}
        onChangeText={onPasswordChange}
        onSubmitEditing={() => isAllowed && resetPassword()}
      />
      <Button size="48" width="100%" text={t('common.saveButtonText')} disabled={!isAllowed} onPress={resetPassword} />
    </AuthForm>
  );
}
