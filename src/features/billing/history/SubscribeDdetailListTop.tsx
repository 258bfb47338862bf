import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import type { SubscribeHistoryRecord } from '@/api/records/items';
import { Button } from '@/design/buttons/Button';
import { PressArea } from '@/design/buttons/PressArea';
import { Line } from '@/design/rows/Line';
import { Text } from '@/design/Text';
import { DirectRoutes } from '@/navigation/routes';
import { useNavigationEvent } from '@/navigation/useNavigationEvent';
import { Picture } from '@/platform/image';
import { currencySymbol } from '../components/currencySymbol';
import { LabelSubscribe } from '../components/LabelSubscribe';
import { HideSubscription } from './HideSubscription';
import { SubscriptionPeriod } from './SubscriptionPeriod';
import { getLabelType, isSubscribing } from './subscriptionState';

interface Props {
  subscribeHistory: SubscribeHistoryRecord;
  /** The channel that pays. */
  myProfileImgUrl?: string;
  onSubscribeSheetShow: () => void;
}

/** How a subscription stands, and what can be done about it. */
export function SubscribeDdetailListTop({ subscribeHistory, myProfileImgUrl, onSubscribeSheetShow }: Props) {
  const { t } = useTranslation();
  const { navigate } = useNavigationEvent();
  const { toChannelId, toChannelName, profileImgUrl, isRegularSubscription } = subscribeHistory;
  const isRunning = isSubscribing(subscribeHistory);
  const openChannel = () =>
    navigate({
      action: 'navigate',
      navigateName: DirectRoutes.CHANNEL_DETAIL,
      params: { channelId: toChannelId, channelProfile: profileImgUrl, channelNickname: toChannelName },
    });
  return (
    <View style={styles.column}>
      <PressArea role="link" onPress={openChannel} style={styles.streamer}>
        <Picture source={{ uri: profileImgUrl }} style={styles.picture} />
        <Text type="heading/h_md_sb" color="label/labelPrimary" numberOfLines={1} style={styles.name}>
          {toChannelName}
        </Text>
      </PressArea>
      {isRunning && <HideSubscription subscription={subscribeHistory} myProfileImgUrl={myProfileImgUrl} />}
      <View style={styles.summary}>
        <SubscriptionPeriod subscription={subscribeHistory} />
        <Text type="label/lb_sm_r" color="label/labelTertiary">
          ({t('itembilling.continuoueSubsNumberMsg', { number: subscribeHistory.subMonth })})
        </Text>
        <Text type="label/lb_sm_r" color="success">
          {isRunning
            ? `(${t('itembilling.subsWaitingTitle', { count: subscribeHistory.waitSubscriptionCount })})`
            : t('itembilling.subsExtensionMsg')}
        </Text>
        <Line type="secondary" padding="8" />
        <View style={styles.ends}>
          <LabelSubscribe type={getLabelType(subscribeHistory)} />
          <Text type="body/b_md_sb" color="label/labelPrimary">
            {`${currencySymbol(subscribeHistory.payCurrency)} ${subscribeHistory.cost}`}
          </Text>
        </View>
      </View>
      {!isRegularSubscription && (
        <Button
          size="44"
          width="100%"
          hierarchy={isRunning ? 'secondary' : 'primary'}
          text={t(isRunning ? 'itembilling.subsExtensionOfPeriodTitle' : 'itembilling.reSubscriptionTitle')}
          onPress={onSubscribeSheetShow}
        />
      )}
      <Text type="label/lb_xs_r" color="label/labelTertiary">
        {t('itembilling.unSubscribeGuideMsg')}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { gap: 16, paddingBottom: 8 },
  streamer: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  picture: { width: 40, height: 40, borderRadius: 16 },
  name: { flex: 1 },
  summary: { gap: 4 },
  ends: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
});
