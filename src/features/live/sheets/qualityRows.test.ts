import { resolveLabel } from '@/features/player/resolveLabel';
import type { QualityOption } from '@/stores/qualityOption';
import { automaticQuality } from '@/stores/qualityOption';
import { isCurrentChoice, toQualityRow } from './qualityRows';

const of = (value: number): QualityOption => ({
  bandwidth: value,
  resolution: { width: value * 2, height: value },
  label: `${value}p`,
  value,
});
const list = [automaticQuality, of(720), of(480)];
const onPage = { isPage: true, playerResolution: { width: 0, height: 0 } };
const inView = { isPage: false, playerResolution: { width: 1280, height: 720 }, currentQuality: null };
const automatic = { label: 'autoText', resolution: 720, trackId: -1 };
const fixed = { label: '720p', resolution: 720, trackId: 2 };

/** Each row's title, the marked one in brackets, an exclamation mark where a press changes nothing. */
const show = (playing: Parameters<typeof toQualityRow>[1]) =>
  list.map((option) => {
    const { title, isSelected } = toQualityRow(option, playing);
    return (isSelected ? `[${title}]` : title) + (isCurrentChoice(option, playing) ? '!' : '');
  });

it.each([
  ['a page before its first report', { ...onPage, screenQulity: automaticQuality, currentQuality: null }, 'Auto 720p 480p'],
  ['a page that chooses', { ...onPage, screenQulity: automaticQuality, currentQuality: automatic }, '[Auto]! 720p 480p'],
  ['a page with a fixed size of before', { ...onPage, screenQulity: automaticQuality, currentQuality: fixed }, 'Auto [720p] 480p'],
  ['a page that has not followed yet', { ...onPage, screenQulity: of(480), currentQuality: automatic }, 'Auto 720p [480p]!'],
  ['a video view that chooses', { ...inView, screenQulity: automaticQuality }, '[Auto(720p)]! 720p 480p'],
  ['a video view with a limit', { ...inView, screenQulity: of(480) }, 'Auto 720p [480p]!'],
])('lists the qualities for %s', (_name, playing, rows) => expect(show(playing).join(' ')).toBe(rows));

it('names a size only beside the automatic quality', () => {
  expect(resolveLabel(automaticQuality, { width: 720, height: 1280 })).toBe('Auto(720p)');
  expect(resolveLabel(of(480), { width: 720, height: 1280 })).toBe('480p');
});
