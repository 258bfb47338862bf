import * as ExpoUpdates from 'expo-updates';
import type { Updates } from './types';

let pendingId: string | undefined;

export const updates: Updates = {
  async check() {
    if (!ExpoUpdates.isEnabled) return null;
    const { manifest } = await ExpoUpdates.checkForUpdateAsync();
    if (!manifest || !('metadata' in manifest) || manifest.id === pendingId) return null;
    const { label = manifest.id, isMandatory } = manifest.metadata as Record<string, string | undefined>;
    return { label, isMandatory: isMandatory === 'true' };
  },
  async sync(onStatus) {
    onStatus('downloading');
    const { manifest } = await ExpoUpdates.fetchUpdateAsync();
    if (!manifest || manifest.id === pendingId) return;
    pendingId = manifest.id;
    onStatus('installed');
  },
  async restartIfPending() {
    if (pendingId) await ExpoUpdates.reloadAsync();
  },
};
