import { useTranslation } from 'react-i18next';
import { TitledScreen } from '@/components/containers/TitledScreen';
import { Button } from '@/design/buttons/Button';
import { IcoCommunity, IcoConnect, IcoEdit, IcoMyAccount } from '@/design/icons';
import { DirectRoutes } from '@/navigation/routes';
import { useStackNavigation } from '@/navigation/useStackNavigation';
import { ChannelMgtList } from '../components/ChannelMgtList';

/** What the owner of a channel can change about it. */
export function ChannelEdit() {
  const { t } = useTranslation();
  const { navigation } = useStackNavigation();
  const editIntroduction = () => navigation.navigate(DirectRoutes.CHANNEL_INTRO);
  return (
    <TitledScreen title={t('accountmanagement.channeEditTitle')}>
      <ChannelMgtList
        isSns={false}
        data={[
          {
            icon: IcoMyAccount,
            text: t('channeledit.channelIntroductionTitle'),
            onPress: editIntroduction,
            children: (
              <Button
                hierarchy="secondary"
                size="40"
                icon={IcoEdit}
                text={t('common.editButtonText')}
                onPress={editIntroduction}
              />
            ),
          },
          {
            icon: IcoConnect,
            text: t('channeledit.socialLinkTitle'),
            onPress: () => navigation.navigate(DirectRoutes.CHANNEL_SOCIAL_LINK),
          },
          {
            icon: IcoCommunity,
            text: t('channeledit.communityTitle'),
            onPress: () => navigation.navigate(DirectRoutes.CHANNEL_POST_MANAGEMENT),
          },
        ]}
      />
    </TitledScreen>
  );
}
