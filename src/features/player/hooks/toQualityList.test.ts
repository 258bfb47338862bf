import { toQualityList } from './toQualityList';

const variant = (resolution: string, bandwidth = 1) =>
  `#EXT-X-STREAM-INF:CODECS="avc1.4d401f,mp4a.40.2",BANDWIDTH=${bandwidth},AVERAGE-BANDWIDTH=9,RESOLUTION=${resolution}\na.m3u8`;
const labelsOf = (...variants: string[]) =>
  toQualityList(['#EXTM3U', ...variants].join('\n')).map(({ label, bandwidth }) => `${label} ${bandwidth}`);

it('lists the sizes from the highest down, each variant once', () => {
  expect(labelsOf(variant('854x480'), variant('1080x1920', 7), variant('1280x720', 3), variant('1280x720', 2))).toEqual([
    'Auto 0',
    '1080p 7',
    '720p 3',
    '720p 2',
    '480p 1',
  ]);
  expect(labelsOf(variant('1280x720'), variant('1280x720'))).toEqual(['Auto 0', '720p 1']);
});

it.each(['', '#EXTM3U\n#EXTINF:2,\na.ts', `#EXTM3U\n#EXT-X-STREAM-INF:BANDWIDTH=1\na.m3u8`])(
  'offers nothing for a text that is no list of sizes: %j',
  (text) => expect(() => toQualityList(text)).toThrow(),
);
