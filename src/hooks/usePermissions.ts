import { useEffect } from 'react';
import { KivoNativeModule } from '@/native/KivoNativeModule';
import { messaging } from '@/platform/messaging';
import { permissions } from '@/platform/permissions';
import type { Permission, PermissionStatus } from '@/platform/permissions/types';
import { apiLevel, IsAndroid } from '@/platform/system';
import { getFcmToken } from './push/getFcmToken';

/** Only the application's own native module reports phone calls; without it the permission is of no use. */
const phoneState: Permission[] = KivoNativeModule.getEventWhenScreenLocked
  ? ['android.permission.READ_PHONE_STATE']
  : [];

/** Before Android 13 nobody had to ask. */
const notifications: Permission[] = apiLevel >= 33 ? ['android.permission.POST_NOTIFICATIONS'] : [];

/** What the application asks for when it starts. */
export const INIT_CALL_PERMISSIONS: Permission[] = IsAndroid
  ? [...notifications, ...phoneState]
  : ['ios.permission.APP_TRACKING_TRANSPARENCY'];

export const isGranted = (status?: PermissionStatus) => status === 'granted' || status === 'limited';

async function requestPush() {
  try {
    if ((await messaging.requestPermission()) !== 'denied') void getFcmToken();
  } catch (error) {
    console.warn('push permission', String(error));
  }
}

/** Asks for push messages first and, once that is answered, for whatever of the list is not granted yet. */
async function requestAll(asked: Permission[]) {
  await requestPush();
  try {
    const answers = await permissions.check(asked);
    if (!asked.every((permission) => isGranted(answers[permission]))) await permissions.request(asked);
  } catch (error) {
    console.warn('permissions', String(error));
  }
}

export function usePermissions(asked: Permission[]) {
  useEffect(() => void requestAll(asked), [asked]);
}
