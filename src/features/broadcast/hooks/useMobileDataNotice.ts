import { useEffect, useEffectEvent } from 'react';
import { network } from '@/platform/network';
import { storage } from '@/platform/storage';

const KEY = 'comfirm_mobile_data-use';

/** Asks for the notice each time the phone streams over mobile data, until it is confirmed once. */
export function useMobileDataNotice(onNeeded: (confirm: () => void) => void) {
  const tell = useEffectEvent(onNeeded);
  useEffect(() => {
    let isOpen = true;
    const removeListener = network.addListener(async ({ type }) => {
      if (type !== 'cellular') return;
      const confirmed = await storage.get(KEY);
      if (isOpen && confirmed !== 'true') tell(() => void storage.set(KEY, 'true'));
    });
    return () => {
      isOpen = false;
      removeListener();
    };
  }, []);
}
