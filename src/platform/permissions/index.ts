import { requestPermissionsAsync } from 'expo-notifications';
import { Linking, PermissionsAndroid } from 'react-native';
import { IsAndroid } from '../system';
import type { AndroidPermission, Permission, Permissions, PermissionStatus } from './types';

async function answer<Asked extends Permission>(
  asked: Asked[],
  toStatus: (permission: AndroidPermission) => Promise<PermissionStatus>,
) {
  // iOS asks by itself when the camera or the microphone is opened for the first time.
  const answers = asked.map(async (permission) => [
    permission,
    IsAndroid ? await toStatus(permission as AndroidPermission) : 'granted',
  ]);
  return Object.fromEntries(await Promise.all(answers)) as Record<Asked, PermissionStatus>;
}

export const permissions: Permissions = {
  check: (asked) =>
    answer(asked, async (permission) => ((await PermissionsAndroid.check(permission)) ? 'granted' : 'denied')),
  request(asked) {
    const results = IsAndroid && PermissionsAndroid.requestMultiple(asked as AndroidPermission[]);
    return answer(asked, async (permission) => {
      const result = results && (await results)[permission];
      return result === 'never_ask_again' ? 'blocked' : result || 'denied';
    });
  },
  requestAndroid: (asked) => PermissionsAndroid.requestMultiple(asked),
  async requestNotifications() {
    const { granted, canAskAgain } = await requestPermissionsAsync({ ios: { allowAlert: true } });
    if (granted) return 'granted';
    return canAskAgain ? 'denied' : 'blocked';
  },
  openSettings: () => Linking.openSettings(),
};
