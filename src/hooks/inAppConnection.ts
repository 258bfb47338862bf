import { purchases } from '@/platform/purchases';
import { useSubscribeStore } from '@/stores/useSubscribeStore';

/** Counts how often the connection was opened or closed, so that a late answer to an earlier opening is ignored. */
let step = 0;

/** Opens the connection to the phone's store. Never rejects. */
export async function initInAppConnection(): Promise<void> {
  step += 1;
  const opening = step;
  try {
    const isOpen = await purchases.open();
    if (opening === step) useSubscribeStore.getState().setIsInAppConnected(isOpen);
  } catch (error) {
    console.warn('store', String(error));
  }
}

export function endInAppConnection(): void {
  step += 1;
  useSubscribeStore.getState().setIsInAppConnected(false);
  purchases.close().catch((error: unknown) => console.warn('store', String(error)));
}
