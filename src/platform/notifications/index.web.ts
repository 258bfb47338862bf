import { askPhone, isInFrame, onPhoneSignal } from '../browser/phone';
import type { PhoneNotification } from '../browser/protocol';
import { LAUNCH_NOTIFICATION_KEY } from '../browser/protocol';
import { permissions } from '../permissions';
import { IsIos } from '../system';
import { showBanner } from './banner';
import type { Notifications, PressedNotification } from './types';

const toPressed = ({ id, data }: Pick<PhoneNotification, 'id' | 'data'>): PressedNotification => ({
  pressActionId: id,
  data,
});

function takeLaunchNotification(): PressedNotification | null {
  const text = sessionStorage.getItem(LAUNCH_NOTIFICATION_KEY);
  sessionStorage.removeItem(LAUNCH_NOTIFICATION_KEY);
  return text ? toPressed(JSON.parse(text)) : null;
}

export const notifications: Notifications = {
  createChannel: async ({ id }) => id,
  async display({ title, body, data, pressActionId }) {
    if ((await permissions.requestNotifications()) !== 'granted') return;
    const notification: PhoneNotification = { id: pressActionId, title, body, data };
    if (!isInFrame) showBanner(notification);
    else askPhone({ type: 'showNotification', ...notification });
  },
  takeLaunchNotification: async () => takeLaunchNotification(),
  onPress(listener) {
    const launch = IsIos ? takeLaunchNotification() : null;
    if (launch) listener(launch);
    return onPhoneSignal('notificationPressed', (pressed) => listener(toPressed(pressed)));
  },
};
