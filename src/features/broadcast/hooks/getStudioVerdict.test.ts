import type { StudioEvent, StudioVerdict } from './getStudioVerdict';
import { getStudioVerdict } from './getStudioVerdict';

const facts = { isLive: false, isOwnChat: true, isNoticeUnread: false, isSignedOut: false };

/** The verdict that ends a start without a notice. */
const ends = {};

it.each<[StudioEvent, StudioVerdict | undefined, StudioVerdict | undefined]>([
  ['ON', undefined, undefined],
  ['BACKGROUND', ends, undefined],
  ['CALL', ends, undefined],
  ['COVERED', ends, undefined],
  ['LOCKED', ends, { stopType: -3 }],
  ['WINDOW_CLOSED', undefined, { stopType: 0, notice: 'OFF' }],
  ['OFFLINE', { notice: 'NETWORK_PROBLEM' }, { stopType: -2, notice: 'NETWORK_PROBLEM' }],
  ['CAMERA_FAILED', { notice: 'BROADCST_PROBLEM' }, { notice: 'BROADCST_PROBLEM' }],
  ['SENDING_FAILED', undefined, { stopType: -7, notice: 'BROADCST_PROBLEM' }],
  ['OFF', undefined, { stopType: -7, notice: 'OFF' }],
  ['OFF_FORCE', undefined, { stopType: -8, notice: 'OFF_FORCE' }],
  ['BLACK', undefined, { stopType: -6, notice: 'OFF_FORCE' }],
  ['VIEWER_SUSPENDED', { stopType: -4, notice: 'OFF_FORCE' }, { stopType: -4, notice: 'OFF_FORCE' }],
  ['FORCED_LOGOUT', { stopType: -5, notice: 'SIGNED_OUT' }, { stopType: -5, notice: 'SIGNED_OUT' }],
])('%s: %j before the air, %j on it, and nothing after a sign-out', (event, beforeAir, onAir) => {
  expect(getStudioVerdict({ ...facts, event })).toEqual(beforeAir);
  expect(getStudioVerdict({ ...facts, event, isLive: true })).toEqual(onAir);
  expect(getStudioVerdict({ ...facts, event, isLive: true, isSignedOut: true })).toBeUndefined();
});

it.each<[StudioEvent, number | undefined]>([
  ['OFF', undefined],
  ['OFF_FORCE', undefined],
  ['BLACK', undefined],
  ['FORCED_LOGOUT', -5],
  ['VIEWER_SUSPENDED', -4],
  ['LOCKED', -3],
])('%s, while the chat is still that of another channel, stops the own stream with %s', (event, stopType) => {
  expect(getStudioVerdict({ ...facts, event, isLive: true, isOwnChat: false })?.stopType).toBe(stopType);
});

it('leaves an unread notice in its place when the network is lost, which still ends a stream', () => {
  const unread = { ...facts, event: 'OFFLINE', isNoticeUnread: true } as const;
  expect(getStudioVerdict(unread)).toBeUndefined();
  expect(getStudioVerdict({ ...unread, isLive: true })).toEqual({ stopType: -2, notice: 'NETWORK_PROBLEM' });
});
