import { chooseLevel } from './chooseLevel';

const levels = [
  { width: 640, height: 360, bitRate: 600 },
  { width: 1280, height: 720, bitRate: 3000 },
  { width: 720, height: 1280, bitRate: 2000 },
  { width: 1920, height: 1080, bitRate: 6000 },
];

it.each([
  ['no limit', {}, -1, false],
  ['a limit that one quality meets exactly', { maxBitRate: 3000 }, 1, false],
  ['a limit below all', { maxBitRate: 100 }, 0, false],
  ['a size, by its shorter side', { quality: 720 }, 1, true],
  ['a size and a limit', { quality: 720, maxBitRate: 2500 }, 2, true],
  ['a size that the stream does not have', { quality: 480 }, -1, false],
])('chooses for %s', (_name, limits, level, isFixed) => {
  expect(chooseLevel(levels, limits)).toEqual({ level, isFixed });
});

it('takes no size that the server does not tell for a choice', () => {
  const sizeless = levels.map(({ bitRate }) => ({ width: 0, height: 0, bitRate }));
  expect(chooseLevel(sizeless, { quality: 0 })).toEqual({ level: -1, isFixed: false });
});
