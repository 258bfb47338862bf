import { getPlayerAlert } from './getPlayerAlert';

const playing = {
  isRegionRefused: false,
  isAdult: false,
  hasAgreed: false,
  isOffline: false,
  liveStatus: 'ON',
  hasEnded: false,
} as const;

it.each([
  [{}, undefined],
  [{ isRegionRefused: true }, 'region-limit'],
  [{ isRegionRefused: true, isAdult: true, isOffline: true, hasEnded: true }, 'region-limit'],
  [{ liveStatus: 'COUNTRY_RESTRICT' }, 'region-limit'],
  [{ isAdult: true, liveStatus: 'ADULT' }, 'age-limit'],
  [{ isAdult: true, isOffline: true, hasEnded: true }, 'age-limit'],
  [{ isAdult: true, liveStatus: 'VIEWER_SUSPENDED' }, 'age-limit'],
  [{ isAdult: true, hasAgreed: true }, undefined],
  [{ isAdult: true, hasAgreed: true, isOffline: true }, 'network-error'],
  [{ isOffline: true, hasEnded: true }, 'network-error'],
  [{ isOffline: true, liveStatus: 'FORCED_LOGOUT' }, 'network-error'],
  [{ isOffline: true, liveStatus: 'VIEWER_SUSPENDED' }, undefined],
  [{ liveStatus: 'FORCED_LOGOUT' }, undefined],
  [{ hasEnded: true }, 'live-end'],
  [{ liveStatus: 'OFF_FORCE', hasEnded: true }, 'live-end'],
  [{ liveStatus: 'OFF_FORCE' }, undefined],
] as const)('for %j shows %s', (reasons, alert) => {
  expect(getPlayerAlert({ ...playing, ...reasons })).toBe(alert);
});
