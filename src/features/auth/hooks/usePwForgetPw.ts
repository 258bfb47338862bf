import { useTranslation } from 'react-i18next';
import { useToast } from '@/design/toast/useToast';
import { emptyField, useForm } from '@/hooks/useForm';
import { useOneAtATime } from '@/hooks/useOneAtATime';
import { DirectRoutes } from '@/navigation/routes';
import { leaveSignInFor } from '@/navigation/signInRoutes';
import { useStackNavigation } from '@/navigation/useStackNavigation';
import { useUserStore } from '@/stores/useUserStore';
import { useAuthStore } from '../state/useAuthStore';
import { usePasswordRules } from '../usePasswordRules';
import { useRefusal } from '../useRefusal';
import { useResetPasswordMutation } from './authQueries';

/** The last step of a forgotten password: the new one. Unlike at a sign-up its blanks stay. */
export function usePwForgetPw() {
  const { t } = useTranslation();
  const { navigation } = useStackNavigation();
  const { addToast } = useToast();
  const { form, onChange, onReset } = useForm({ password: emptyField });
  const { mutateAsync: sendPassword, isPending } = useResetPasswordMutation();
  const oneAtATime = useOneAtATime();
  const email = useAuthStore((state) => state.email);
  const password = form.password.value;

  const onSaved = () => {
    addToast({ message: t('accountmanagement.toastChangePasswordText') });
    // A member who went back may be filling in an earlier step again, whose values must stay.
    if (!navigation.isFocused()) return;
    if (useUserStore.getState().userInfo) navigation.dispatch(leaveSignInFor({ name: DirectRoutes.ACCOUNT_INFO }));
    else navigation.navigate(DirectRoutes.AUTH_SUBMIT, { hasNewPassword: true });
    useAuthStore.getState().resetAuthStore();
  };

  const onNotSaved = useRefusal((errorMessage) =>
    onChange({ name: 'password', inputType: 'error', isValidate: false, errorMessage }),
  );

  return {
    form,
    isPending,
    ...usePasswordRules(password, email, 'membership.pwError3ChannelIdNickname'),
    onPasswordChange: (value: string) => onChange({ name: 'password', value }),
    onReset,
    resetPassword: () =>
      oneAtATime(() => sendPassword({ email, resetPassword: password }).then(onSaved, onNotSaved)),
  };
}
