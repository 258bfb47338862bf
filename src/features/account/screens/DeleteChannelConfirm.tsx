import { useTranslation } from 'react-i18next';
import { TitledScreen } from '@/components/containers/TitledScreen';
import { Button } from '@/design/buttons/Button';
import { Loading } from '@/design/Loading';
import { Text } from '@/design/Text';
import { AccountManagementGroup } from '../components/AccountManagementGroup';
import { PasswordCheckFields } from '../components/PasswordCheckFields';
import { ProviderBox } from '../components/ProviderBox';
import { useChannelDelete } from '../hooks/useChannelDelete';

/** The last step before the current channel is deleted. */
export function DeleteChannelConfirm() {
  const { t } = useTranslation();
  const { provider, passwordCheck, isPending, signUpDate, onDeleteChannel } = useChannelDelete();
  return (
    <TitledScreen title={t('accountmanagement.deleteChannelConfirmTitle')} bottomInset={false}>
      <AccountManagementGroup>
        <Text type="body/b_md_r" color="label/labelSecondary">
          {t(`accountmanagement.${provider ? 'deleteChannelConfirmSnsDescription' : 'deleteChannelConfirmDescription'}`)}
        </Text>
        {provider ? (
          <>
            <ProviderBox icon={provider.icon} text={`${provider.name} ${signUpDate}`} />
            <Button size="56" width="100%" text={t('common.snsLoginButtonText')} onPress={onDeleteChannel} />
          </>
        ) : (
          <PasswordCheckFields check={passwordCheck} submitText={t('common.yesButtonTitle')} />
        )}
      </AccountManagementGroup>
      {isPending && <Loading type="full" />}
    </TitledScreen>
  );
}
