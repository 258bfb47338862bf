import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { network } from '@/platform/network';

/** For forms: tells why nothing is sent while there is no connection. */
export function useCheckNetwork() {
  const { t } = useTranslation();
  const [isConnected, setIsConnected] = useState(true);

  useEffect(() => network.addListener((state) => setIsConnected(state.isConnected === true)), []);

  const onDisconnectedNetwork = (report?: (message: string) => void) => {
    if (isConnected) return false;
    console.warn('Disconnected Network');
    report?.(t('membership.problem'));
    return true;
  };

  return { isConnected, onDisconnectedNetwork };
}
