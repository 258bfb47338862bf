import { readLink } from '@/navigation/useDeepLink';
import type { Pressed, Way } from './getWay';
import { getWay } from './getWay';

const push: Pressed = { to: 'stream', channelId: 'ann' };
const page = readLink('kivo://channel-detail/ann?channelNickname=Bob&channelProfile=https://example.com/bob.png')!;
const signIn = readLink('kivo://auth')!;

const ann = { name: 'channel-detail', params: { channelId: 'ann' } };
const bob = { name: 'channel-detail', params: { channelId: 'bob' } };

it('takes from a link the channel alone', () => {
  expect([page, signIn]).toEqual([{ to: 'channel', channelId: 'ann' }, { to: 'sign-in' }]);
  expect(['kivo://broadcast', 'kivo://channel-detail', 'https://example.com/auth'].map(readLink)).toEqual([
    undefined,
    undefined,
    undefined,
  ]);
});

it.each<
  [goingOn: string, screens: (string | typeof ann)[], ways: [push: Way, page: Way, signIn: Way], isOnAir?: boolean]
>([
  ['nothing', [], ['open', 'open', 'open']],
  ['a visit to another channel', [bob], ['open', 'open', 'open']],
  ['a visit to the same channel', [bob, ann], ['open', 'show', 'open']],
  ['a post that is written above that channel', [ann, 'channel-post-edit'], ['open', 'open', 'open']],
  ['a sign-in', ['auth', 'auth-submit'], ['wait', 'open', 'stay']],
  ['the last step of a sign-up', ['auth', 'birth', 'email-signup', 'channel-signup'], ['wait', 'open', 'stay']],
  ['a sign-up beneath another page', ['auth', 'birth', bob], ['wait', 'open', 'stay']],
  ['a visit to the studio', ['broadcast'], ['open', 'open', 'open']],
  ['a stream of the own', ['broadcast'], ['studio', 'studio', 'studio'], true],
])('knows where a push message and both links lead during %s', (_, screens, ways, isOnAir = false) => {
  const routes = ['home-tab', ...screens].map((screen) => (typeof screen === 'string' ? { name: screen } : screen));
  expect([push, page, signIn].map((pressed) => getWay(pressed, { isOnAir, routes }))).toEqual(ways);
});
