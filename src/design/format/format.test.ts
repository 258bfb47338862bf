import { formatElapsedTime, formatTimeStampVideoDuration, formatVideoDuration } from './durations';
import {
  formatBigNumberCount,
  formatCommaNumber,
  formatCountOf,
  formatNumberCateData,
  formatPriceNumber,
  formatViewerCount,
  toNumberWithCommas,
} from './numbers';
import { addTimestampQuery } from './pictureAddress';

const second = 1000;
const hour = 3600 * second;

it.each<[string, (value: number) => string | undefined, [number, string][]]>([
  [
    'short counts',
    formatBigNumberCount,
    [
      [0, '0'],
      [999, '999'],
      [12.5, '12.5'],
      [-1500, '-1500'],
      [1000, '1K'],
      [1250, '1.3K'],
      [9950, '9.9K'],
      [9999, '10K'],
      [999_949, '999.9K'],
      [999_950, '1000K'],
      [1_500_000, '1.5M'],
      [1e9, '1B'],
      [1e12, '1000B'],
    ],
  ],
  [
    'viewers',
    formatViewerCount,
    [
      [0, '0'],
      [9999, '9,999'],
      [10_000, '10K'],
      [999_950, '1000K'],
    ],
  ],
  [
    'counts of a category',
    formatNumberCateData,
    [
      [1000, '1000'],
      [1001, '1,001'],
      [10_050, '10.1K'],
      [12_250, '12.3K'],
      [1_500_000, '1500K'],
    ],
  ],
  [
    'whole numbers',
    toNumberWithCommas,
    [
      [999, '999'],
      [1_234_567, '1,234,567'],
      [-1_234_567, '-1,234,567'],
    ],
  ],
  ['prices', formatPriceNumber, [[1_234_567, '1,234,567']]],
  [
    'positions in seconds',
    formatVideoDuration,
    [
      [59.9, '00:59'],
      [3599, '59:59'],
      [3600, '01:00:00'],
      [360_000, '100:00:00'],
    ],
  ],
  [
    'lengths in milliseconds',
    formatTimeStampVideoDuration,
    [
      [999, '00:00'],
      [65 * second, '01:05'],
      [hour, '01:00:00'],
    ],
  ],
  [
    'time on the air',
    formatElapsedTime,
    [
      [3723 * second, '01:02:03'],
      [100 * hour, '100:00:00'],
      [-hour, '00:00:00'],
      [NaN, '00:00:00'],
    ],
  ],
])('writes %s', (_name, format, cases) => {
  expect(cases.map(([value]) => format(value))).toEqual(cases.map(([, text]) => text));
});

it('never takes a number that did not come for 0', () => {
  const formats = [
    formatBigNumberCount,
    formatCommaNumber,
    formatNumberCateData,
    formatPriceNumber,
    formatViewerCount,
  ];
  expect(formats.map((format) => [format(undefined), format(null), format(0)])).toEqual(formats.map(() => ['', '', '0']));
  expect([formatCountOf(undefined, 'Followers'), formatCountOf(0, 'Followers')]).toEqual(['', '0 Followers']);
});

it('stamps only pictures of a server that can change', () => {
  const stamp = '2024061509:05:07';
  expect(addTimestampQuery('https://kivo.test/a.png', stamp)).toBe(`https://kivo.test/a.png?${stamp}`);
  for (const fixed of [
    'https://kivo.test/default-profile-img.webp',
    'file:///picked.jpg',
    'blob:picked',
    'content://1',
  ]) {
    expect(addTimestampQuery(fixed, stamp)).toBe(fixed);
  }
});
