import { RunAfterAppReady } from '@/navigation/RunAfterAppReady';
import { VideoViewEventEmitter } from '@/navigation/VideoViewEventEmitter';
import type { PressedNotification } from '@/platform/notifications/types';
import { keptPushes } from './keptPushes';

/** The code of a push message that tells of a new stream. */
const STREAM_STARTED = 1;

/** Asks for the stream that a pressed notification tells of, once the first screen stands. `src/app/door` opens it. */
export async function notificationPressAction({ pressActionId, data }: PressedNotification): Promise<void> {
  try {
    const kept = await keptPushes.take(pressActionId);
    const { code, sender: channelId } = { ...kept?.data, ...data };
    if (Number(code) === STREAM_STARTED) RunAfterAppReady(() => VideoViewEventEmitter.liveNavigate({ channelId }));
  } catch (error) {
    console.warn('push', String(error));
  }
}
