import { permissions } from '@/platform/permissions';
import type { Permission } from '@/platform/permissions/types';
import { IsAndroid } from '@/platform/system';
import { isGranted } from './usePermissions';

const CAMERA: Permission = IsAndroid ? 'android.permission.CAMERA' : 'ios.permission.CAMERA';
const MICROPHONE: Permission = IsAndroid ? 'android.permission.RECORD_AUDIO' : 'ios.permission.MICROPHONE';

/** Asks for the camera and the microphone together. A question that fails counts as a refused camera. */
export async function onPermissionsCheckBroadcast(): Promise<'granted' | 'camera-denied' | 'audio-denied'> {
  try {
    const answers = await permissions.request([CAMERA, MICROPHONE]);
    if (!isGranted(answers[CAMERA])) return 'camera-denied';
    return isGranted(answers[MICROPHONE]) ? 'granted' : 'audio-denied';
  } catch (error) {
    console.warn('permissions', String(error));
    return 'camera-denied';
  }
}
