import { useTranslation } from 'react-i18next';
import { useToast } from '@/design/toast/useToast';
import { usePasswordRules } from '@/features/auth/usePasswordRules';
import { useRefusal } from '@/features/auth/useRefusal';
import type { FieldState } from '@/hooks/useForm';
import { emptyField, useForm } from '@/hooks/useForm';
import { useOneAtATime } from '@/hooks/useOneAtATime';
import { DirectRoutes } from '@/navigation/routes';
import { useStackNavigation } from '@/navigation/useStackNavigation';
import { useUserStore } from '@/stores/useUserStore';
import { usePutPassword } from './memberQueries';

/** Replaces the password of a member who knows the present one. */
export function useChangePassword() {
  const { t } = useTranslation();
  const { navigation } = useStackNavigation();
  const { addToast } = useToast();
  const { form, onChange } = useForm({ currentPassword: emptyField, password: emptyField });
  const { mutateAsync: save, isPending } = usePutPassword();
  const oneAtATime = useOneAtATime();
  const email = useUserStore(({ userInfo }) => userInfo?.email);

  const currentPassword = form.currentPassword.value;
  const changePassword = form.password.value;
  const rules = usePasswordRules(changePassword, email, 'membership.pwError3ChannelIdNickname');

  const isSame = changePassword !== '' && changePassword === currentPassword;
  const password: FieldState = isSame
    ? {
        ...form.password,
        inputType: 'error',
        isValidate: false,
        errorMessage: t('accountmanagement.changePasswordSamePasswordErrorHelperText'),
      }
    : form.password;

  const onSaved = () => {
    addToast({ message: t('accountmanagement.toastChangePasswordText') });
    if (navigation.isFocused()) navigation.navigate(DirectRoutes.ACCOUNT_INFO);
  };

  const onNotSaved = useRefusal((errorMessage) =>
    onChange({ name: 'currentPassword', inputType: 'error', isValidate: false, errorMessage }),
  );

  return {
    form: { ...form, password },
    ...rules,
    lines: changePassword ? rules.lines : undefined,
    isPending,
    isDisabledButton: currentPassword === '' || isSame || !rules.isAllowed,
    onCurrentPasswordChange: (value: string) => onChange({ name: 'currentPassword', value }),
    onPasswordChange: (value: string) => onChange({ name: 'password', value }),
    onSubmitChangePassword: () =>
      oneAtATime(() => save({ currentPassword, changePassword }).then(onSaved, onNotSaved)),
  };
}
