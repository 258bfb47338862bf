import { useTranslation } from 'react-i18next';
import { ChannelForm } from '@/features/auth/ChannelForm';
import { useChannelCreate } from '../hooks/useChannelCreate';

export function CreateAdditionalChannel() {
  const { t } = useTranslation();
  const channel = useChannelCreate();
  return (
    <ChannelForm
      barTitle={t('accountmanagement.createChannelTitle')}
      description={t('accountmanagement.createChannelDesc')}
      channel={channel}
      buttonText={t('common.saveButtonText')}
      onPress={channel.onSave}
      isPending={channel.isPending}
    />
  );
}
