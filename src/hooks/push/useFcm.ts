import { useEffect } from 'react';
import { messaging } from '@/platform/messaging';
import { notifications } from '@/platform/notifications';
import { replaceFcmToken } from './getFcmToken';
import { handleRemoteNotificationMessage } from './handleRemoteNotificationMessage';
import { keptPushes } from './keptPushes';
import { notificationPressAction } from './notificationPressAction';

/** Follows the notification press that started the application, if the system doesn't report it to `onPress`. */
async function readLaunchPress() {
  const pressed = await notifications.takeLaunchNotification();
  if (pressed) await notificationPressAction(pressed);
  await keptPushes.removeOld();
}

/** Shows push messages while the application runs, and follows the presses on them. */
export function useFcm() {
  useEffect(() => {
    const removals = [
      messaging.onTokenRefresh(replaceFcmToken),
      notifications.onPress(notificationPressAction),
      messaging.onMessage((message) => void handleRemoteNotificationMessage(message)),
    ];
    void readLaunchPress();
    return () => removals.forEach((remove) => remove());
  }, []);
}
