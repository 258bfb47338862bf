import { getLocalLang } from '@/i18n/getLocalLang';
import type { PushMessage } from '@/platform/messaging/types';
import { notifications } from '@/platform/notifications';
import { getPushText } from './getPushText';
import { createPressId, keptPushes } from './keptPushes';

/** Shows a push message as a notification in the member's language. One that can't be read is dropped. */
export async function handleRemoteNotificationMessage(message: PushMessage, isBackground = false): Promise<void> {
  const { data = {} } = message;
  try {
    const text = getPushText(data, await getLocalLang());
    if (!text) return;
    const pressActionId = createPressId();
    if (isBackground) await keptPushes.keep(pressActionId, message);
    const channelId = await notifications.createChannel({ id: 'kivo_notifications', name: 'KIVO' });
    await notifications.display({ ...text, data, channelId, pressActionId });
  } catch (error) {
    console.warn('push', String(error));
  }
}
