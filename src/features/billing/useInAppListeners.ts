import type { QueryClient } from '@tanstack/react-query';
import { useQueryClient } from '@tanstack/react-query';
import { useEffect } from 'react';
import { useCheckNetwork } from '@/hooks/useCheckNetwork';
import { purchases } from '@/platform/purchases';
import { useSubscribeStore } from '@/stores/useSubscribeStore';
import { useUserStore } from '@/stores/useUserStore';
import { verifyPurchase } from './purchase/verifyPurchase';

/** A purchase that is refused again waits for the next time. Nobody is told, since nobody has pressed anything. */
async function verifyLeftovers(client: QueryClient) {
  try {
    for (const purchase of await purchases.getUnfinished()) await verifyPurchase(purchase, client);
  } catch (error) {
    console.warn('store', String(error));
  }
}

/**
 * Sees to it that nothing that was paid is lost: hears of every purchase while the store is open, and goes through those
 * left over at the start, at each sign-in and when the network returns.
 */
export function useInAppListeners() {
  const client = useQueryClient();
  const isInAppConnected = useSubscribeStore((state) => state.isInAppConnected);
  const userNumber = useUserStore(({ userInfo }) => userInfo?.userNumber);
  const { isConnected } = useCheckNetwork();

  useEffect(() => {
    if (!isInAppConnected) return undefined;
    const removeListener = purchases.onPurchase((purchase) => void verifyPurchase(purchase, client));
    return () => {
      removeListener();
      useSubscribeStore.getState().setIsPurchaseLoading(false);
    };
  }, [isInAppConnected, client]);

  useEffect(() => {
    if (isInAppConnected && isConnected && userNumber) void verifyLeftovers(client);
  }, [isInAppConnected, isConnected, userNumber, client]);
}
