import * as ExpoNotifications from 'expo-notifications';
import { IsIos } from '../system';
import type { Notifications, PressedNotification } from './types';

/** With the application on the screen the phone shows what the application made itself, and no push messages. */
ExpoNotifications.setNotificationHandler({
  async handleNotification({ request: { trigger } }) {
    const isOwn = !(trigger && 'type' in trigger && trigger.type === 'push');
    return { shouldShowBanner: isOwn, shouldShowList: isOwn, shouldPlaySound: isOwn, shouldSetBadge: isOwn };
  },
});

/** When iOS itself has shown a push message, only the trigger holds the data that the server sent. */
function toPressed({ notification }: ExpoNotifications.NotificationResponse): PressedNotification {
  const { content, trigger } = notification.request;
  const sent = trigger && 'payload' in trigger ? trigger.payload : undefined;
  const { pressActionId = '', ...data } = (content.data ?? sent ?? {}) as Record<string, string>;
  return { pressActionId, data };
}

/** The last press on a notification. Each is given only once. */
function takePress(): PressedNotification | null {
  const response = ExpoNotifications.getLastNotificationResponse();
  ExpoNotifications.clearLastNotificationResponse();
  return response && toPressed(response);
}

export const notifications: Notifications = {
  async createChannel({ id, name }) {
    const importance = ExpoNotifications.AndroidImportance.HIGH;
    await ExpoNotifications.setNotificationChannelAsync(id, { name, importance, showBadge: true });
    return id;
  },
  async display({ title, body, data, channelId, pressActionId }) {
    await ExpoNotifications.scheduleNotificationAsync({
      content: { title, body, data: { ...data, pressActionId } },
      trigger: { channelId },
    });
  },
  takeLaunchNotification: async () => takePress(),
  onPress(listener) {
    const report = () => {
      const press = takePress();
      if (press) listener(press);
    };
    if (IsIos) report();
    const subscription = ExpoNotifications.addNotificationResponseReceivedListener(report);
    return () => subscription.remove();
  },
};
