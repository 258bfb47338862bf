import { showAlert } from '../alert';
import { choose, remember } from '../browser/choose';
import { onPhoneSignal, phone } from '../browser/phone';
import type { PhonePermission, PhonePermissionStatus } from '../browser/protocol';
import type { ComputerDevice, DeviceAnswers } from './computerDevices';
import { readDevices, requestDevices } from './computerDevices';
import type { Permission, Permissions, PermissionStatus } from './types';

const phonePermissions: Record<Permission, PhonePermission> = {
  'android.permission.CAMERA': 'camera',
  'android.permission.RECORD_AUDIO': 'microphone',
  'android.permission.POST_NOTIFICATIONS': 'notifications',
  'android.permission.READ_PHONE_STATE': 'phoneState',
  'ios.permission.CAMERA': 'camera',
  'ios.permission.MICROPHONE': 'microphone',
  'ios.permission.APP_TRACKING_TRANSPARENCY': 'tracking',
};

/** The phone's answers; the address changes them, as in `?notifications=blocked`. "browser" asks the real browser. */
const answers = {
  camera: choose('camera', 'browser'),
  microphone: choose('microphone', 'browser'),
  notifications: choose('notifications', 'granted'),
  phoneState: choose('phoneState', 'granted'),
  tracking: choose('tracking', 'granted'),
} as Record<PhonePermission, PhonePermissionStatus | 'browser'>;

function change(permission: PhonePermission, status: PhonePermissionStatus) {
  answers[permission] = status;
  remember(permission, status);
}

onPhoneSignal('permission', ({ permission, status }) => change(permission, status));

async function answer<Asked extends Permission>(
  asked: Asked[],
  askBrowser: (devices: ComputerDevice[]) => Promise<DeviceAnswers>,
) {
  const devices = asked
    .map((permission) => phonePermissions[permission])
    .filter((permission): permission is ComputerDevice => answers[permission] === 'browser');
  const all = { ...answers, ...(devices.length > 0 && (await askBrowser(devices))) };
  const pairs = asked.map((permission) => [permission, all[phonePermissions[permission]]]);
  return Object.fromEntries(pairs) as Record<Asked, PermissionStatus>;
}

export const permissions: Permissions = {
  check: (asked) => answer(asked, readDevices),
  request: (asked) => answer(asked, requestDevices),
  requestNotifications: async () => answers.notifications as PermissionStatus,
  checkNotifications: async () => answers.notifications as PermissionStatus,
  /** Plays the phone's settings, with one switch for notifications. The application is in the background meanwhile. */
  async openSettings() {
    const turn = (status: PhonePermissionStatus) => () => {
      change('notifications', status);
      phone.setState({ appState: 'active' });
    };
    phone.setState({ appState: 'background' });
    showAlert({
      title: 'Settings',
      message: 'Notifications of this application',
      buttons: [
        { text: 'Off', onPress: turn('blocked') },
        { text: 'On', onPress: turn('granted') },
      ],
    });
  },
};
