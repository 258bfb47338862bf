import { phone } from '../browser/phone';
import { cutNetworkWhile, dropConnections } from './cutNetwork';
import type { NetworkService, NetworkState } from './types';

const read = (): NetworkState => {
  const type = navigator.onLine ? phone.getState().network : 'none';
  return { isConnected: type !== 'none', type };
};

cutNetworkWhile(() => phone.getState().network === 'none');

phone.subscribe(
  ({ network }) => network,
  (type) => {
    if (type === 'none') dropConnections();
  },
);

export const network: NetworkService = {
  get: async () => read(),
  addListener(listener) {
    const report = () => listener(read());
    const stop = phone.subscribe(({ network: type }) => type, report);
    window.addEventListener('online', report);
    window.addEventListener('offline', report);
    report();
    return () => {
      stop();
      window.removeEventListener('online', report);
      window.removeEventListener('offline', report);
    };
  },
};
