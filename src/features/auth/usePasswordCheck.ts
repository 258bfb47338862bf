import type { ApiFailure } from '@/api/records/errors';
import { toFailureText } from '@/api/toFailureText';
import { emptyField, useForm } from '@/hooks/useForm';
import { useOneAtATime } from '@/hooks/useOneAtATime';
import { DirectRoutes } from '@/navigation/routes';
import { useStackNavigation } from '@/navigation/useStackNavigation';
import { keyboard } from '@/platform/keyboard';
import { useKeyboardStore } from '@/stores/useKeyboardStore';
import { useUserStore } from '@/stores/useUserStore';
import { usePostAuthCheckMutation } from './hooks/authQueries';

/**
 * Has a signed-in member prove who they are by the password, and then runs `onVerified` or, without it, opens the
 * account's page. Further presses do nothing until both have ended. `refusal` stands in place of the server's words.
 */
export function usePasswordCheck(onVerified?: () => unknown, refusal?: string) {
  const { navigation } = useStackNavigation();
  const { form, onChange } = useForm({ password: emptyField });
  const { mutateAsync: checkPassword, isPending } = usePostAuthCheckMutation();
  const oneAtATime = useOneAtATime();
  const password = form.password.value;
  const proceed = onVerified ?? (() => navigation.replace(DirectRoutes.ACCOUNT_INFO));

  const tell = (failure: ApiFailure) =>
    onChange({
      name: 'password',
      inputType: 'error',
      isValidate: false,
      errorMessage: (failure.code && refusal) || toFailureText(failure),
    });

  return {
    form,
    isPending,
    isDisabledButton: password === '',
    onPasswordChange: (value: string) => onChange({ name: 'password', value }),
    onSubmit: () =>
      oneAtATime(async () => {
        // A keyboard outside the phone stays, and so does the cursor: the password may have to be typed again.
        if (useKeyboardStore.getState().keyboardHeight > 0) keyboard.dismiss();
        const { email = '' } = useUserStore.getState().userInfo ?? {};
        // A member who went back meanwhile isn't taken on to the next page.
        await checkPassword({ email, password }).then(() => navigation.isFocused() && proceed(), tell);
      }),
  };
}
