import Constants from 'expo-constants';
import { keepId } from '../browser/keepId';
import { IsIos, osVersion } from '../system';
import type { Device } from './types';

const model = IsIos ? 'iPhone 16' : 'Pixel 9';

/** The phone that the browser plays. */
export const DeviceInfo: Device = {
  bundleId: 'live.kivo.app',
  appVersion: Constants.expoConfig?.version ?? '',
  osVersion,
  deviceModel: model,
  get deviceId() {
    return Promise.resolve(keepId('phone.deviceId'));
  },
  get deviceName() {
    return Promise.resolve(model);
  },
  hasCamera: Promise.resolve(true),
};
