import { useTranslation } from 'react-i18next';
import type { SubscribeHistoryRecord } from '@/api/records/items';
import { Text } from '@/design/Text';
import { timeFormatCommon } from '@/hooks/timeFormat';

/** From when until when somebody subscribes. */
export function SubscriptionPeriod({ subscription }: { subscription: SubscribeHistoryRecord }) {
  const { t } = useTranslation();
  const { startSubscribeDate, endSubscribeDate, isRegularSubscription } = subscription;
  const end = isRegularSubscription ? t('itembilling.untilCancellationTitle') : timeFormatCommon(endSubscribeDate);
  return (
    <Text type="label/lb_sm_r" color="label/labelSecondary">
      {`${timeFormatCommon(startSubscribeDate)} ~ ${end}`}
    </Text>
  );
}
