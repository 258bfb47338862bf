import { getInputStatusType } from './getInputStatusType';

const member = { isSignedIn: true, isStreamer: false, isManager: false, isBanChat: false, isAgreeChatRule: false };
const open = { iceStatus: 0, chatRule: '' };
const frozenWithRule = { iceStatus: 1, chatRule: 'Be kind.' };

it.each([
  ['a guest in a frozen chat', { isSignedIn: false }, frozenWithRule, 'login'],
  ['a member', {}, open, 'default'],
  ['a member before the rules', {}, { ...open, chatRule: 'Be kind.' }, 'rule'],
  ['a member who knows the rules', { isAgreeChatRule: true }, { ...open, chatRule: 'Be kind.' }, 'default'],
  ['a member in a frozen chat', {}, frozenWithRule, 'freezing'],
  ['a manager in a frozen chat', { isManager: true }, frozenWithRule, 'rule'],
  ['a banned manager', { isManager: true, isBanChat: true }, frozenWithRule, 'block'],
  ['the streamer, banned and without agreement', { isStreamer: true, isBanChat: true }, frozenWithRule, 'default'],
])('tells %s what the input is for', (_who, chatter, chat, status) => {
  expect(getInputStatusType({ ...member, ...chatter }, chat)).toBe(status);
});
