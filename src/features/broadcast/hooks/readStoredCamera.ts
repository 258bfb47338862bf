import { storage } from '@/platform/storage';
import type { CameraSide } from '../state/createBroadcastSlice';

/** What can't be read counts as never stored. */
async function read(key: string): Promise<unknown> {
  try {
    return JSON.parse((await storage.get(key)) ?? 'null');
  } catch (error) {
    console.warn(key, String(error));
    return null;
  }
}

/** The camera's side and mirror, as the last visit left them. */
export async function readStoredCamera(): Promise<{ cameraSide: CameraSide; isMirrored: boolean }> {
  const [side, mirror] = await Promise.all([read('cameraSide'), read('inversionViewStatus')]);
  return { cameraSide: side === 'backside' ? 'backside' : 'front', isMirrored: mirror === true };
}
