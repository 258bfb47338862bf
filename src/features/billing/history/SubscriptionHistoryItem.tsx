import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import type { SubscribeHistoryRecord } from '@/api/records/items';
import { PressArea } from '@/design/buttons/PressArea';
import { Line } from '@/design/rows/Line';
import { Text } from '@/design/Text';
import { useTheme } from '@/design/useTheme';
import { DirectRoutes } from '@/navigation/routes';
import { useStackNavigation } from '@/navigation/useStackNavigation';
import { Picture } from '@/platform/image';
import { currencySymbol } from '../components/currencySymbol';
import { LabelSubscribe } from '../components/LabelSubscribe';
import { SubscriptionPeriod } from './SubscriptionPeriod';
import { getLabelType, isSubscribing } from './subscriptionState';

interface Props {
  subsInfo: SubscribeHistoryRecord;
  onItemClick: () => void;
}

/** One subscription with all its payments, which it leads to. */
export function SubscriptionHistoryItem({ subsInfo, onItemClick }: Props) {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const { navigation } = useStackNavigation();
  const open = () => {
    navigation.navigate(DirectRoutes.SUBSCRIBE_DETAIL_HISTORY, { item: subsInfo });
    onItemClick();
  };
  return (
    <PressArea onPress={open} style={[styles.card, { backgroundColor: theme['container/ctnBgSecondary'] }]}>
      <View style={styles.streamer}>
        <Picture source={{ uri: subsInfo.profileImgUrl }} style={styles.picture} />
        <Text type="body/b_md_sb" color="label/labelPrimary" numberOfLines={1} style={styles.name}>
          {subsInfo.toChannelName}
        </Text>
      </View>
      <SubscriptionPeriod subscription={subsInfo} />
      <View style={styles.counts}>
        <Text type="label/lb_xs_r" color="label/labelTertiary">
          ({t('itembilling.continuoueSubsNumberMsg', { number: subsInfo.subMonth })})
        </Text>
        <Text type="label/lb_xs_r" color="success">
          ({t('itembilling.subsWaitingTitle', { count: subsInfo.waitSubscriptionCount })})
        </Text>
      </View>
      <Line type="secondary" padding="4" />
      <View style={styles.ends}>
        <LabelSubscribe type={getLabelType(subsInfo)} />
        <Text type="body/b_md_sb" color="label/labelPrimary">
          {isSubscribing(subsInfo)
            ? `${currencySymbol(subsInfo.payCurrency)} ${subsInfo.cost}`
            : t('itembilling.reSubscriptionTitle')}
        </Text>
      </View>
    </PressArea>
  );
}

const styles = StyleSheet.create({
  card: { gap: 8, padding: 16, borderRadius: 12 },
  streamer: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  picture: { width: 28, height: 28, borderRadius: 10 },
  name: { flex: 1 },
  counts: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 8 },
  ends: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
});
