import type { RefObject } from 'react';
import { useTranslation } from 'react-i18next';
import type { TextInput } from 'react-native';
import { FormField } from '@/components/fields/FormField';
import { Button } from '@/design/buttons/Button';
import type { usePasswordCheck } from '@/features/auth/usePasswordCheck';

interface PasswordCheckFieldsProps {
  check: ReturnType<typeof usePasswordCheck>;
  submitText: string;
  inputRef?: RefObject<TextInput | null>;
}

/** The member's password, and the button that has it checked. */
export function PasswordCheckFields({ check, submitText, inputRef }: PasswordCheckFieldsProps) {
  const { t } = useTranslation();
  const { form, isDisabledButton, onPasswordChange, onSubmit } = check;
  return (
    <>
      <FormField
        kind="password"
        field={form.password}
        inputRef={inputRef}
        placeholder={t('membership.pwPlaceholder')}
        autoComplete="current-password"
        returnKeyType="go"
        onChangeText={onPasswordChange}
        onSubmitEditing={() => isDisabledButton || onSubmit()}
      />
      <Button size="56" width="100%" text={submitText} disabled={isDisabledButton} onPress={onSubmit} />
    </>
  );
}
