import type { LoginHistoryEntry } from '@/api/records/account';
import { toDeviceRow } from './toDeviceRow';

const entry = {
  clientId: 'other',
  isAllow: true,
  osName: 'macOS',
  osVersion: '14.4',
  browserName: 'Chrome',
  platformName: 'KIVO',
  platformVersion: '1.0.7',
  deviceModel: 'Birch 4',
} as LoginHistoryEntry;

it.each([
  ['a computer', { deviceType: 1 }, 'login', 'desktop', 'macOS 14.4 - Chrome'],
  ['a phone', { deviceType: 2, isAllow: false }, 'logout', 'phone', 'Birch 4 - KIVO 1.0.7'],
  ["a phone's browser", { deviceType: 3 }, 'login', 'mobile-web', 'macOS - Chrome'],
  ['something new', { deviceType: 9 }, 'login', undefined, 'macOS 14.4 - Chrome'],
  ['this device', { deviceType: 1, clientId: 'this', isAllow: false }, 'current', 'desktop', 'macOS 14.4 - Chrome'],
])('describes %s', (_name, changes, type, deviceType, deviceInfo) => {
  expect(toDeviceRow({ ...entry, ...changes }, 'this')).toMatchObject({ type, deviceType, deviceInfo });
});

it('takes no device for this one before its own id is known', () => {
  expect(toDeviceRow({ ...entry, deviceType: 1, clientId: '' }, undefined).type).toBe('login');
});
