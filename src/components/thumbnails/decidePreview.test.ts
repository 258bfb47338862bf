import { decidePreview } from './decidePreview';

const resting = { itemPlay: '2LIST', key: '2LIST', isOnScroll: false, isPlayerOpen: false };

it.each([
  ['plays when it is chosen and the list rests', {}, 'start'],
  ['goes on, or waits, while the list moves', { isOnScroll: true }, 'keep'],
  ['stops for another card, also while the list moves', { itemPlay: '3LIST', isOnScroll: true }, 'stop'],
  ['stops when the list is off', { itemPlay: 'DISABLE' }, 'stop'],
  ['stops for an open player, also while the list moves', { isPlayerOpen: true, isOnScroll: true }, 'stop'],
  ['never plays without a key', { key: '', itemPlay: '' }, 'keep'],
])('a card %s', (_name, change, decision) => {
  expect(decidePreview({ ...resting, ...change })).toBe(decision);
});
