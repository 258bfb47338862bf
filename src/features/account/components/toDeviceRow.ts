import type { LoginHistoryEntry } from '@/api/records/account';

export type DeviceKind = 'desktop' | 'phone' | 'mobile-web';

const kinds: Record<number, DeviceKind> = { 1: 'desktop', 2: 'phone', 3: 'mobile-web' };

function describe(entry: LoginHistoryEntry, kind?: DeviceKind): string {
  const { osName, osVersion, browserName, deviceModel, platformName, platformVersion } = entry;
  if (kind === 'phone') return `${deviceModel} - ${platformName} ${platformVersion}`;
  const system = kind === 'mobile-web' || !osVersion ? osName : `${osName} ${osVersion}`;
  return `${system} - ${browserName}`;
}

/** How a row shows a device. `clientId` is this device's own id, whose row is "current" whatever the server says. */
export function toDeviceRow(entry: LoginHistoryEntry, clientId?: string) {
  const deviceType = kinds[entry.deviceType];
  const isCurrent = Boolean(clientId) && entry.clientId === clientId;
  return {
    type: isCurrent ? ('current' as const) : entry.isAllow ? ('login' as const) : ('logout' as const),
    deviceType,
    deviceInfo: describe(entry, deviceType),
    date: entry.recentlyAccessDate,
    country: entry.countryCode,
  };
}
