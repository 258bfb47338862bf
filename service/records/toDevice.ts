import type { LoginHistoryEntry } from '@/api/records/account';

type Device = Pick<
  LoginHistoryEntry,
  'deviceType' | 'osName' | 'osVersion' | 'browserName' | 'platformName' | 'platformVersion' | 'deviceModel'
>;

const systems: [RegExp, string][] = [
  [/Android ?([\d.]*)/i, 'Android'],
  [/(?:iPhone|iPad).*? OS ([\d_]+)/, 'iOS'],
  [/Windows NT ([\d.]+)/, 'Windows'],
  [/Mac OS X ([\d_.]+)/, 'macOS'],
  [/Linux/, 'Linux'],
];

const browsers: [RegExp, string][] = [
  [/Edg\//, 'Edge'],
  [/Firefox\//, 'Firefox'],
  [/Chrome\//, 'Chrome'],
  [/Safari\//, 'Safari'],
];

/** What a User-Agent text tells of a device. */
export function toDevice(userAgent: string): Device {
  const application = /^(\S+)\/(\S+) \((android|ios) ([^;]*); ([^;]*);/.exec(userAgent);
  if (application) {
    const [, , version = '', system, osVersion = '', deviceModel = ''] = application;
    const osName = system === 'ios' ? 'iOS' : 'Android';
    return {
      deviceType: 2,
      osName,
      osVersion,
      browserName: '',
      platformName: 'KIVO',
      platformVersion: version,
      deviceModel,
    };
  }
  const [pattern, osName] = systems.find(([known]) => known.test(userAgent)) ?? [/$/, 'Unknown'];
  const osVersion = pattern.exec(userAgent)?.[1]?.replaceAll('_', '.') ?? '';
  const browserName = browsers.find(([known]) => known.test(userAgent))?.[1] ?? 'Browser';
  const deviceType = osName === 'Android' || osName === 'iOS' ? 3 : 1;
  return { deviceType, osName, osVersion, browserName, platformName: '', platformVersion: '', deviceModel: '' };
}
