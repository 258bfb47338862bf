import type { QueryClient } from '@tanstack/react-query';
import { channelCopies } from '@/api/queries/channels';
import { ToastEventEmitter } from '@/design/toast/ToastEventEmitter';
import { i18n } from '@/i18n/i18n';
import { useSubscribeStore } from '@/stores/useSubscribeStore';
import type { PurchaseRecord } from './purchaseRecords';

/** Who subscribes follows the streamer from then on. */
function showFollow(client: QueryClient, { subsLocation }: PurchaseRecord['service']) {
  ToastEventEmitter.add({ message: i18n.t('live.followSuccessToastMsg') });
  const queryKey = ['follow-category'];
  if (subsLocation === 'LIVE') void client.resetQueries({ queryKey });
  else void client.invalidateQueries({ queryKey });
}

/** Lets the application know of a subscription that has just been granted. */
export function showSubscription(client: QueryClient, { service, isFollow }: PurchaseRecord) {
  const streamer = service.rchnnlNo;
  if (!isFollow) showFollow(client, service);
  const changed = [
    ['subscrive-history'],
    ['subscrive-detail-history'],
    ['check-subscribe-status', { subChannelId: streamer }],
    // Each copy of the streamer's channel tells whether the member subscribes to it.
    ...[channelCopies.page, channelCopies.stream, channelCopies.video].map((copy) => [copy, streamer]),
  ];
  for (const queryKey of changed) void client.invalidateQueries({ queryKey });

  const { bottomSheetRef, inAppServiceParams, failedPurchase, setIsInAppVisibleAlert } = useSubscribeStore.getState();
  if (inAppServiceParams.rchnnlNo === streamer) bottomSheetRef?.dismiss();
  if (failedPurchase?.rchnnlNo === streamer) setIsInAppVisibleAlert(false);
  ToastEventEmitter.add({ message: i18n.t('itembilling.paymentDoneMsg') });
}
