import { Linking } from 'react-native';
import { checkMultiple, checkNotifications, requestMultiple, requestNotifications } from 'react-native-permissions';
import { inOwnWindow } from '../appState/ownWindow';
import type { Permissions } from './types';

// The library asks for notifications by this name too; only its types leave it out.
const check = checkMultiple as Permissions['check'];
const request = requestMultiple as Permissions['request'];

export const permissions: Permissions = {
  check,
  request: (asked) => inOwnWindow(request(asked)),
  requestNotifications: async () => (await inOwnWindow(requestNotifications(['alert']))).status,
  checkNotifications: async () => (await checkNotifications()).status,
  openSettings: () => Linking.openSettings(),
};
