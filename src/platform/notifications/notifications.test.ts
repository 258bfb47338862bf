import * as ExpoNotifications from 'expo-notifications';
import type { Notifications, PressedNotification } from './types';

jest.mock('expo-notifications', () => ({
  setNotificationHandler: jest.fn(),
  getLastNotificationResponse: jest.fn(),
  clearLastNotificationResponse: jest.fn(),
}));

/** The phone's side, where tests otherwise get the browser's. */
const { notifications } = jest.requireActual<{ notifications: Notifications }>('./index.ts');

const sent = { code: '1', sender: 'ann' };

it.each<[string, content: object, trigger: object | null, PressedNotification]>([
  [
    'that the application made',
    { data: { ...sent, pressActionId: 'press-1' } },
    null,
    { pressActionId: 'press-1', data: sent },
  ],
  ['that iOS itself has shown', { data: null }, { type: 'push', payload: sent }, { pressActionId: '', data: sent }],
])('reads the press on a notification %s', async (_, content, trigger, pressed) => {
  const response = { notification: { request: { content, trigger } } };
  jest.mocked(ExpoNotifications.getLastNotificationResponse).mockReturnValue(response as never);
  expect(await notifications.takeLaunchNotification()).toEqual(pressed);
});
