import { getPicturePlace, getPlayerGeometry } from '../state/playerGeometry';
import { chooseAxis } from './chooseAxis';

const none = { top: 0, bottom: 0, left: 0, right: 0 };
const phone = { window: { width: 400, height: 800 }, startWindow: { width: 400, height: 800 }, insets: none };

it.each([
  ['a phone', { ...phone, isIos: false }, 225, 563],
  ['one with a status bar', { ...phone, insets: { ...none, top: 24 }, isIos: false }, 225, 539],
  ['one on its side, as if it were upright', { ...phone, window: { width: 800, height: 400 }, isIos: false }, 225, 563],
  ['an unfolded one', { ...phone, window: { width: 640, height: 800 }, isIos: false }, 360, 428],
  ['an iPhone', { ...phone, insets: { ...none, top: 47, bottom: 34 }, isIos: true }, 225, 482],
])('finds the places on %s', (_name, surroundings, height, mini) => {
  const geometry = getPlayerGeometry(surroundings);
  expect([geometry.VIDEO_DEFAULT_HEIGHT, geometry.SNAP_POINT]).toEqual([height, [0, mini]]);
});

it('halves the picture on its way into the corner, and no more beyond it', () => {
  const geometry = getPlayerGeometry({ ...phone, isIos: false });
  expect([-40, 0, 281.5, 563, 700].map((offset) => getPicturePlace(offset, geometry))).toEqual([
    { scale: 1, shift: 0 },
    { scale: 1, shift: 0 },
    { scale: 0.75, shift: 44 },
    { scale: 0.5, shift: 88 },
    { scale: 0.5, shift: 88 },
  ]);
});

it.each([
  ['the expanded view up and down only', { x: 0, y: 0 }, { x: 40, y: 1 }, 'y'],
  ['the mini player sideways', { x: 0, y: 563 }, { x: -6, y: 2 }, 'x'],
  ['the mini player upwards', { x: 0, y: 563 }, { x: 2, y: -3 }, 'y'],
  ['a mini player that still slides back sideways only', { x: 30, y: 563 }, { x: 0, y: -9 }, 'x'],
  ['nothing yet after a tremble', { x: 0, y: 563 }, { x: 1, y: -1 }, undefined],
])('moves %s', (_name, start, way, axis) => {
  expect(chooseAxis(start, way, 563)).toBe(axis);
});
