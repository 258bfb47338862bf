import type { NetworkState as Reported } from 'expo-network';
import { addNetworkStateListener, getNetworkStateAsync, NetworkStateType } from 'expo-network';
import { apiLevel } from '../system';
import type { NetworkService, NetworkState } from './types';

const types: Partial<Record<NetworkStateType, NetworkState['type']>> = {
  [NetworkStateType.WIFI]: 'wifi',
  [NetworkStateType.CELLULAR]: 'cellular',
  [NetworkStateType.NONE]: 'none',
};

/** To an iPhone the network of a VPN is of unknown type. So is having none to Android, up to version 9. */
const toNetworkState = ({ type = NetworkStateType.UNKNOWN, isConnected }: Reported): NetworkState => ({
  isConnected: isConnected || (type === NetworkStateType.UNKNOWN && apiLevel >= 29 ? null : false),
  type: types[type] ?? 'other',
});

const get = async () => toNetworkState(await getNetworkStateAsync());

export const network: NetworkService = {
  get,
  addListener(listener) {
    let isFresh = true;
    const report = (state: NetworkState) => {
      isFresh = false;
      listener(state);
    };
    const subscription = addNetworkStateListener((state) => report(toNetworkState(state)));
    get()
      .then((state) => isFresh && report(state))
      .catch((error: unknown) => console.warn('network', error));
    return () => {
      isFresh = false;
      subscription.remove();
    };
  },
};
