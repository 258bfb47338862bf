import { useTranslation } from 'react-i18next';
import type { SubscribeDetailRecord } from '@/api/records/items';

type Kind = Pick<SubscribeDetailRecord, 'isRegularSub' | 'subTerm'>;

/** Names what a payment was for. */
export function useSubscriptionKind() {
  const { t } = useTranslation();
  return ({ isRegularSub, subTerm }: Kind) =>
    isRegularSub ? t('itembilling.monthlyPlanTitle') : t('itembilling.subsDaysMsg', { subTerm });
}
