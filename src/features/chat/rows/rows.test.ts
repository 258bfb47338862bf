import { darkToken } from '@/design/tokens';
import { getTheme } from '@/design/theme';
import {
  IcoMonthlyRankChat2,
  IcoMonthlyRankChat4to10,
  IcoVipBadge,
  IcoWeeklyRankChat1,
  IcoWeeklyRankChat4to10,
} from '@/design/icons';
import { getGemColor } from './getGemColor';
import { getMonthBadge } from './getMonthBadge';
import { getNicknameColor } from './getNicknameColor';
import { getSponsorBadge } from './getSponsorBadge';
import { numberWithCommas } from './numberWithCommas';

const toSteps = (...months: number[]) => months.map((subMonth) => ({ subMonth, badgeUrl: `${subMonth}.png` }));

it('colours a gift by its amount', () => {
  const colors = [0, 19, 20, 99, 100, 199, 200, 499, 500, 999, 1000].map(getGemColor);
  expect(colors).toEqual([
    'chat/chatDefault',
    'chat/chatDefault',
    'accent/accentSecondary',
    'accent/accentSecondary',
    'chat/chatBrown',
    'chat/chatBrown',
    'chat/chatGreen',
    'chat/chatGreen',
    'chat/chatPalePink',
    'chat/chatPalePink',
    'chat/chatStreamer',
  ]);
});

it.each([
  ['the highest step reached', 5, toSteps(6, 0, 3), '3.png'],
  ['the last step for good', 40, toSteps(0, 3, 6), '6.png'],
  ['nothing below the first step', 0, toSteps(1, 3), undefined],
  ['nothing without a subscription', -1, toSteps(0), undefined],
  ['an empty place without any step', 2, [], ''],
  ['nothing before the steps are known', 2, undefined, undefined],
])('gives a subscriber %s', (_name, months, steps, badge) => {
  expect(getMonthBadge(months, steps)).toBe(badge);
});

it.each([
  ['the month before the week', 2, 1, IcoMonthlyRankChat2],
  ['a place among ten', 10, 0, IcoMonthlyRankChat4to10],
  ['no badge for a lower place of the month, whatever the week says', 12, 1, undefined],
  ['the week', 0, 1, IcoWeeklyRankChat1],
  ['the week, among ten', undefined, 4, IcoWeeklyRankChat4to10],
  ['a plain badge without a place', 0, undefined, IcoVipBadge],
])('shows a sponsor by %s', (_name, monthly, weekly, badge) => {
  expect(getSponsorBadge(monthly, weekly)).toBe(badge);
});

it.each([
  ['streamer', true, '#fff', darkToken['chat/chatStreamer']],
  ['manager', true, '#fff', darkToken['chat/chatManager']],
  ['vip', true, '#0af', '#0af'],
  ['admin', true, 'chatGreen', darkToken['chat/chatGreen']],
  ['active', true, 'toString', darkToken['chat/chatDefault']],
  ['active', true, undefined, darkToken['chat/chatDefault']],
  ['active', false, '#0af', darkToken['chat/chatDefault']],
] as const)('colours the nickname of %s (subscriber: %s, channel: %s)', (role, isSubscribe, channelColor, color) => {
  expect(getNicknameColor(getTheme('dark'), role, isSubscribe, channelColor)).toBe(color);
});

it('groups the whole part of a number', () => {
  expect([999, 1000, 1234567, 2500.7512].map(numberWithCommas)).toEqual(['999', '1,000', '1,234,567', '2,500.7512']);
});
