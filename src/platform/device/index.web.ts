import Constants from 'expo-constants';
import { keepId } from '../browser/keepId';
import { IsIos, osVersion } from '../system';
import type { Device } from './types';

const model = IsIos ? 'iPhone 16' : 'Pixel 9';

/** The phone that the browser plays. */
export const device: Device = {
  bundleId: 'live.kivo.app',
  appVersion: Constants.expoConfig?.version ?? '',
  osVersion,
  model,
  getUniqueId: async () => keepId('phone.deviceId'),
  getName: async () => model,
};
