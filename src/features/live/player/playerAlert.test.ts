import { getPlayerAlert } from './playerAlert';

const playing = {
  isRegionRefused: false,
  isAdult: false,
  hasAgreed: false,
  isOffline: false,
  liveStatus: 'ON',
  isLive: true,
} as const;

it.each([
  [{}, undefined],
  [{ isRegionRefused: true }, 'region-limit'],
  [{ isRegionRefused: true, isAdult: true, isOffline: true, isLive: false }, 'region-limit'],
  [{ liveStatus: 'COUNTRY_RESTRICT' }, 'region-limit'],
  [{ isAdult: true, liveStatus: 'ADULT' }, 'age-limit'],
  [{ isAdult: true, isOffline: true, liveStatus: 'OFF' }, 'age-limit'],
  [{ isAdult: true, liveStatus: 'VIEWER_SUSPENDED' }, 'age-limit'],
  [{ isAdult: true, hasAgreed: true }, undefined],
  [{ isAdult: true, hasAgreed: true, isOffline: true }, 'network-error'],
  [{ isOffline: true, liveStatus: 'OFF' }, 'network-error'],
  [{ isOffline: true, liveStatus: 'FORCED_LOGOUT' }, 'network-error'],
  [{ isOffline: true, liveStatus: 'VIEWER_SUSPENDED' }, undefined],
  [{ liveStatus: 'FORCED_LOGOUT' }, undefined],
  [{ liveStatus: 'OFF' }, 'live-end'],
  [{ liveStatus: 'OFF_FORCE', isLive: false }, 'live-end'],
  [{ liveStatus: 'OFF_FORCE' }, undefined],
] as const)('for %j shows %s', (reasons, alert) => {
  expect(getPlayerAlert({ ...playing, ...reasons })).toBe(alert);
});
