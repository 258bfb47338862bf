import type { QueryClient } from '@tanstack/react-query';
import { ToastEventEmitter } from '@/design/toast/ToastEventEmitter';
import { i18n } from '@/i18n/i18n';
import { useSubscribeStore } from '@/stores/useSubscribeStore';
import { refreshSubscription } from '../hooks/billingQueries';
import type { PurchaseRecord } from './purchaseRecords';

/** Lets the application know of a subscription that has just been granted. The server makes the member follow, too. */
export function showSubscription(client: QueryClient, { service, isFollow }: PurchaseRecord) {
  const streamer = service.rchnnlNo;
  if (!isFollow) ToastEventEmitter.add({ message: i18n.t('live.followSuccessToastMsg') });
  refreshSubscription(client, streamer);

  const { bottomSheetRef, inAppServiceParams, failedPurchase, setIsInAppVisibleAlert } = useSubscribeStore.getState();
  if (inAppServiceParams.rchnnlNo === streamer) bottomSheetRef?.dismiss();
  if (failedPurchase?.rchnnlNo === streamer) setIsInAppVisibleAlert(false);
  ToastEventEmitter.add({ message: i18n.t('itembilling.paymentDoneMsg') });
}
