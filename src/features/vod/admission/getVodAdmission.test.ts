import { getVodAdmission } from './getVodAdmission';

const open = {
  isHidden: false,
  isHiddenByAdmin: false,
  isAdult: false,
  isRegionRefused: false,
  isGuest: false,
  isOwner: false,
  isNormalUser: false,
  isRole2User: false,
  hasAgreed: false,
  isNetworkLost: false,
};

it.each([
  [{}, undefined],
  [{ isRegionRefused: true, isHidden: true, isNormalUser: true, isAdult: true, isNetworkLost: true }, 'region-limit'],
  [{ isRegionRefused: true, isAdult: true, hasAgreed: true }, 'region-limit'],
  [{ isHidden: true, isNormalUser: true, isAdult: true, isNetworkLost: true }, 'nondisclosure'],
  [{ isAdult: true, isNetworkLost: true }, 'age-limit'],
  [{ isAdult: true, hasAgreed: true, isNetworkLost: true }, 'network-error'],
  [{ isAdult: true, hasAgreed: true }, undefined],
])('for %j shows %s', (facts, alert) => {
  expect(getVodAdmission({ ...open, ...facts }).playerAlertType).toBe(alert);
});

it.each([
  ['its owner', { isOwner: true, isNormalUser: true }, undefined, 'only-watch-player', 'only-watch-view'],
  ['another member', { isNormalUser: true }, 'nondisclosure', 'can-not-watch', 'all-hidden'],
  ['a guest', { isGuest: true }, 'nondisclosure', 'default', 'default'],
  ['a guest, by the administrators,', { isGuest: true, isHiddenByAdmin: true }, 'nondisclosure', 'only-watch-view-admin', 'default'],
  ['a member of role 2', { isRole2User: true }, undefined, 'can-watch', 'only-watch-view'],
] as const)('a video hidden from %s', (_who, facts, playerAlertType, playerExposureType, chatAndCommentExposureType) => {
  expect(getVodAdmission({ ...open, isHidden: true, ...facts })).toEqual({
    playerAlertType,
    playerExposureType,
    chatAndCommentExposureType,
  });
});
