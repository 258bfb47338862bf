import * as Application from 'expo-application';
import { randomUUID } from 'expo-crypto';
import * as ExpoDevice from 'expo-device';
import { IsAndroid, osVersion } from '../system';
import type { Device } from './types';

/** An iPhone that nobody has unlocked since it started has no id yet; what runs until then gets one of its own. */
async function readUniqueId(): Promise<string> {
  return IsAndroid
    ? Application.getAndroidId()
    : ((await Application.getIosIdForVendorAsync()) ?? randomUUID());
}

let uniqueId: Promise<string> | undefined;

export const device: Device = {
  bundleId: Application.applicationId ?? '',
  appVersion: Application.nativeApplicationVersion ?? '',
  osVersion,
  model: ExpoDevice.modelName ?? '',
  getUniqueId: () => (uniqueId ??= readUniqueId()),
  getName: async () => ExpoDevice.deviceName ?? '',
};
