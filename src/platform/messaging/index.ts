import * as ExpoNotifications from 'expo-notifications';
import { defineTask } from 'expo-task-manager';
import { appState } from '../appState';
import { IsAndroid } from '../system';
import type { Messaging, PushMessage } from './types';

const BACKGROUND_TASK = 'background-push-message';

/** Android delivers the data as they were sent, iOS among its own fields. */
function toMessage({ request: { trigger } }: ExpoNotifications.Notification): PushMessage | null {
  if (!trigger || !('type' in trigger) || trigger.type !== 'push') return null;
  return { data: (trigger.remoteMessage?.data ?? trigger.payload) as PushMessage['data'] };
}

export const messaging: Messaging = {
  /**
   * Android lets every application receive; whether it may show what came is another permission. An iPhone isn't asked,
   * since no message reaches it yet.
   */
  requestPermission: async () => (IsAndroid ? 'authorized' : 'denied'),
  getToken: async () => (await ExpoNotifications.getDevicePushTokenAsync()).data,
  onTokenRefresh(listener) {
    const subscription = ExpoNotifications.addPushTokenListener(({ data }) => listener(data));
    return () => subscription.remove();
  },
  onMessage(listener) {
    const subscription = ExpoNotifications.addNotificationReceivedListener((notification) => {
      const message = toMessage(notification);
      if (message) listener(message);
    });
    return () => subscription.remove();
  },
  setBackgroundHandler(handler) {
    defineTask<ExpoNotifications.NotificationTaskPayload>(BACKGROUND_TASK, async ({ data: payload }) => {
      if (appState.get() === 'active' || 'actionIdentifier' in payload) return;
      const { dataString: _, ...data } = payload.data;
      await handler({ data: data as PushMessage['data'] });
    });
    void ExpoNotifications.registerTaskAsync(BACKGROUND_TASK);
  },
};
