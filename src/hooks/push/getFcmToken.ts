import { askAtEachChance } from '@/api/askAtEachChance';
import { Fcm } from '@/api/endpoints/Fcm';
import { DeviceInfo } from '@/platform/device';
import { messaging } from '@/platform/messaging';
import { storage } from '@/platform/storage';

const KEY = 'fcmToken';

const post = async (fcmToken: string) => Fcm.postFcmToken({ fcmToken, deviceId: await DeviceInfo.deviceId });

async function register() {
  const posted = await storage.get(KEY);
  const token = posted ?? (await messaging.getToken());
  await post(token);
  if (!posted) await storage.set(KEY, token);
}

/** Tells the server where push messages reach this device. */
export async function getFcmToken(): Promise<void> {
  try {
    await askAtEachChance(register);
  } catch (error) {
    console.warn('push token', String(error));
  }
}

/** Stores a new push token before posting it: if that never succeeds, the next start posts it. */
export async function replaceFcmToken(token: string): Promise<void> {
  await storage.set(KEY, token);
  await getFcmToken();
}
