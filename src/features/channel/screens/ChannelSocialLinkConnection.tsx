import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet } from 'react-native';
import { useGetChannelInfo } from '@/api/queries/ownChannels';
import { MiniPlayerSpacer } from '@/components/containers/MiniPlayerSpacer';
import { TitledScreen } from '@/components/containers/TitledScreen';
import { Text } from '@/design/Text';
import { DirectRoutes } from '@/navigation/routes';
import { useStackNavigation } from '@/navigation/useStackNavigation';
import { ChannelMgtList } from '../components/ChannelMgtList';
import { SOCIAL_LINKS } from '../hooks/socialLinks';

/** The links of the member's current channel, one for each platform. */
export function ChannelSocialLinkConnection() {
  const { t } = useTranslation();
  const { navigation } = useStackNavigation();
  const { data } = useGetChannelInfo();

  const rows = SOCIAL_LINKS.map(({ key, title, icon }) => {
    const saved = data?.socialLinkList?.find(({ socialPlatform }) => socialPlatform === key);
    const invitation =
      key === 'OTHER'
        ? t('channeledit.channelMgtItemOtherText')
        : t('channeledit.channelMgtItemSocialLinkText', { socialPlatform: title });
    return {
      icon,
      text: saved?.socialLink ?? invitation,
      isRegistration: Boolean(saved),
      onPress: () => navigation.navigate(DirectRoutes.CHANNEL_SOCIAL_LINK_EDIT, { socialPlatform: key }),
    };
  });

  return (
    <TitledScreen title={t('channeledit.socialLinkTitle')}>
      <ScrollView>
        <Text type="body/b_md_r" color="label/labelSecondary" style={styles.description}>
          {t('channeledit.channelISocialLinkDescription')}
        </Text>
        <ChannelMgtList data={rows} />
        <MiniPlayerSpacer />
      </ScrollView>
    </TitledScreen>
  );
}

const styles = StyleSheet.create({ description: { paddingHorizontal: 16, paddingTop: 8, paddingBottom: 16 } });
