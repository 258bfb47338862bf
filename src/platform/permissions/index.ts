import { Linking } from 'react-native';
import { checkMultiple, checkNotifications, requestMultiple, requestNotifications } from 'react-native-permissions';
import type { Permissions } from './types';

export const permissions: Permissions = {
  // The library asks for notifications by this name too; only its types leave it out.
  check: checkMultiple as Permissions['check'],
  request: requestMultiple as Permissions['request'],
  requestNotifications: async () => (await requestNotifications(['alert'])).status,
  checkNotifications: async () => (await checkNotifications()).status,
  openSettings: () => Linking.openSettings(),
};
