import { DeviceInfo } from '@/platform/device';

const smallDevices = [
  'iPhone SE',
  'iPhone SE 1',
  'iPhone SE 2',
  'iPhone 5',
  'iPhone 6',
  'iPhone 7',
  'iPhone 8 Plus',
  'iPhone 9',
];

export const getDeviceName = () => DeviceInfo.deviceName;

/** Whether the phone is so small that side gaps are dropped. */
export const onCheckExceptionDeviceName = async (): Promise<boolean> => smallDevices.includes(await getDeviceName());
