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

export const DeviceInfo: Device = {
  bundleId: Application.applicationId ?? '',
  appVersion: Application.nativeApplicationVersion ?? '',
  osVersion,
  deviceModel: ExpoDevice.modelName ?? '',
  get deviceId() {
    return (uniqueId ??= readUniqueId());
  },
  get deviceName() {
    return Promise.resolve(ExpoDevice.deviceName ?? '');
  },
  get hasCamera() {
    return IsAndroid ? ExpoDevice.hasPlatformFeatureAsync('android.hardware.camera.any') : Promise.resolve(true);
  },
};
