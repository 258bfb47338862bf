import { useRef } from 'react';
import { useTranslation } from 'react-i18next';
import type { TextInput } from 'react-native';
import { TitledScreen } from '@/components/containers/TitledScreen';
import { FormField } from '@/components/fields/FormField';
import { Button } from '@/design/buttons/Button';
import { Loading } from '@/design/Loading';
import { Text } from '@/design/Text';
import { AccountManagementGroup } from '../components/AccountManagementGroup';
import { useChangePassword } from '../hooks/useChangePassword';
import { useLateFocus } from '../hooks/useLateFocus';

export function ChangePassword() {
  const { t } = useTranslation();
  const { form, lines, isPending, isDisabledButton, ...change } = useChangePassword();
  const currentInput = useLateFocus();
  const newInput = useRef<TextInput>(null);
  return (
    <TitledScreen title={t('accountmanagement.changePasswordScreenTitle')} bottomInset={false}>
      <AccountManagementGroup>
        <Text type="body/b_md_r" color="label/labelTertiary">
          {t('accountmanagement.changePasswordDescription')}
        </Text>
        <FormField
          kind="password"
          field={form.currentPassword}
          inputRef={currentInput}
          labelText={t('accountmanagement.changePasswordCurrentPasswordLabel')}
          placeholder={t('accountmanagement.changePasswordCurrentPasswordPlaceholder')}
          autoComplete="current-password"
          next={newInput}
          onChangeText={change.onCurrentPasswordChange}
        />
        <FormField
          kind="password"
          field={form.password}
          inputRef={newInput}
          labelText={t('accountmanagement.changePasswordNewPasswordLabel')}
          placeholder={t('accountmanagement.changePasswordNewPasswordPlaceholder')}
          autoComplete="new-password"
          returnKeyType="go"
          lines={lines}
          onChangeText={change.onPasswordChange}
          onSubmitEditing={() => isDisabledButton || change.onSubmitChangePassword()}
        />
        <Button
          size="56"
          width="100%"
          text={t('common.saveButtonText')}
          disabled={isDisabledButton}
          onPress={change.onSubmitChangePassword}
        />
      </AccountManagementGroup>
      {isPending && <Loading type="full" />}
    </TitledScreen>
  );
}
