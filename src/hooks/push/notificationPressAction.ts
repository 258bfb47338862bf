import { RunAfterAppReady } from '@/navigation/RunAfterAppReady';
import { VideoViewEventEmitter } from '@/navigation/VideoViewEventEmitter';
import type { PressedNotification } from '@/platform/notifications/types';
import { keptPushes } from './keptPushes';

/** Opens the live view of the channel that a pressed notification tells of, as soon as the first screen stands. */
export async function notificationPressAction({ pressActionId, data }: PressedNotification): Promise<void> {
  try {
    const kept = await keptPushes.take(pressActionId);
    const { code, sender: channelId } = { ...kept?.data, ...data };
    if (Number(code) === 1) RunAfterAppReady(() => VideoViewEventEmitter.liveNavigate({ channelId }));
  } catch (error) {
    console.warn('push', String(error));
  }
}
