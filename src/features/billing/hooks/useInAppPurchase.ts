import { useQueryClient } from '@tanstack/react-query';
import { useSubscribeStore } from '@/stores/useSubscribeStore';
import { useUserStore } from '@/stores/useUserStore';
import { buySubscription } from '../purchase/buySubscription';

/** Buys what the subscribe sheet offers. The outcome shows in the sheet, in toasts or in the failure alert. */
export function useInAppPurchase() {
  const client = useQueryClient();
  const isPurchaseLoading = useSubscribeStore((state) => state.isPurchaseLoading);

  async function requestPurchase(sku: string) {
    const { inAppServiceParams: service, isFollow, ...store } = useSubscribeStore.getState();
    const { userInfo } = useUserStore.getState();
    if (store.isPurchaseLoading || !userInfo) return;
    store.setIsPurchaseLoading(true);
    try {
      const verdict = await buySubscription(sku, { userNumber: userInfo.userNumber, service, isFollow }, client);
      if (verdict === 'refused') store.setIsInAppVisibleAlert(true, service);
    } catch (error) {
      console.warn('store', String(error));
      store.setIsInAppVisibleAlert(true, service);
    } finally {
      store.setIsPurchaseLoading(false);
    }
  }

  return { requestPurchase, isPurchaseLoading };
}
