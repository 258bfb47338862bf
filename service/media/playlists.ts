import type { Recording, Segment } from './Recording';
import { AUDIO_CODEC, FRAME_RATE, SEGMENT_SECONDS, renditions } from './renditions';

/** Segments are numbered from this moment, so that a live playlist goes on where it was when the service restarts. */
export const FIRST_SEGMENT_AT = Date.UTC(2025, 0, 1);

/** How far back a live playlist reaches. */
const LIVE_SEGMENTS = 8;

export interface Part {
  start: number;
  end: number;
}

const segmentMs = SEGMENT_SECONDS * 1000;

const head = ['#EXTM3U', '#EXT-X-VERSION:7', '#EXT-X-INDEPENDENT-SEGMENTS'];

export function masterPlaylist(): string {
  const variants = renditions.flatMap(({ height, width, bandwidth, videoCodec }) => [
    `#EXT-X-STREAM-INF:BANDWIDTH=${bandwidth},RESOLUTION=${width}x${height},` +
      `CODECS="${videoCodec},${AUDIO_CODEC}",FRAME-RATE=${FRAME_RATE.toFixed(3)}`,
    `${height}/index.m3u8`,
  ]);
  return lines([...head, ...variants]);
}

/**
 * The running segment stands in the list already: its pictures exist beforehand. A player that keeps the usual three
 * segments away from the end is thus at most six seconds late.
 */
export function livePlaylist(now: number, segments: string): string {
  const running = Math.floor((now - FIRST_SEGMENT_AT) / segmentMs);
  const first = running - LIVE_SEGMENTS + 1;
  return lines([
    ...head,
    `#EXT-X-TARGETDURATION:${SEGMENT_SECONDS}`,
    `#EXT-X-MEDIA-SEQUENCE:${first}`,
    `#EXT-X-MAP:URI="${segments}/head.mp4"`,
    `#EXT-X-PROGRAM-DATE-TIME:${new Date(FIRST_SEGMENT_AT + first * segmentMs).toISOString()}`,
    ...segmentLines(segments, first, LIVE_SEGMENTS),
  ]);
}

/** A recording: a part of the loop's endless repetition, in seconds, widened to whole segments. */
export function recordedPlaylist({ start, end }: Part, segments: string): string {
  const first = Math.floor(start / SEGMENT_SECONDS);
  return lines([
    ...head,
    '#EXT-X-PLAYLIST-TYPE:VOD',
    `#EXT-X-TARGETDURATION:${SEGMENT_SECONDS}`,
    '#EXT-X-MEDIA-SEQUENCE:0',
    `#EXT-X-MAP:URI="${segments}/head.mp4"`,
    ...segmentLines(segments, first, Math.ceil(end / SEGMENT_SECONDS) - first),
    '#EXT-X-ENDLIST',
  ]);
}

/** A studio records in one quality. */
export function studioMasterPlaylist({ head: start, picture, segments, duration }: Recording): string {
  const { width, height, codec } = picture!;
  const bytes = segments.reduce((sum, { size }) => sum + size, 0);
  const bandwidth = Math.round((bytes * 8) / duration);
  const sound = start.includes('Opus') ? 'opus' : AUDIO_CODEC;
  return lines([
    ...head,
    `#EXT-X-STREAM-INF:BANDWIDTH=${bandwidth},RESOLUTION=${width}x${height},CODECS="${codec},${sound}"`,
    'studio/index.m3u8',
  ]);
}

/** What a studio has sent: its latest segments while it is live, and afterwards a part of them, in seconds. */
export function studioPlaylist({ segments: all }: Recording, address: string, part?: Part): string {
  const [first, end] = part ? findSegments(all, part) : [Math.max(0, all.length - LIVE_SEGMENTS), all.length];
  const shown = all.slice(first, end);
  return lines([
    ...head,
    ...(part ? ['#EXT-X-PLAYLIST-TYPE:VOD'] : []),
    `#EXT-X-TARGETDURATION:${Math.max(SEGMENT_SECONDS, ...shown.map(({ duration }) => Math.round(duration)))}`,
    `#EXT-X-MEDIA-SEQUENCE:${first}`,
    `#EXT-X-DISCONTINUITY-SEQUENCE:${all.slice(0, first).filter(({ isAfterGap }) => isAfterGap).length}`,
    `#EXT-X-MAP:URI="${address}/head.mp4"`,
    ...shown.flatMap(({ duration, isAfterGap }, index) => [
      ...(isAfterGap ? ['#EXT-X-DISCONTINUITY'] : []),
      `#EXTINF:${duration.toFixed(3)},`,
      `${address}/${first + index}.m4s`,
    ]),
    ...(part ? ['#EXT-X-ENDLIST'] : []),
  ]);
}

/** The first segment of a part, and the one after its last. */
function findSegments(segments: Segment[], part: Part): [number, number] {
  let time = 0;
  const ends = segments.map(({ duration }) => (time += duration));
  const first = ends.findIndex((end) => end > part.start);
  const last = ends.findIndex((end) => end >= part.end);
  return [Math.max(0, first), last < 0 ? segments.length : last + 1];
}

function segmentLines(segments: string, first: number, count: number): string[] {
  return Array.from({ length: count }, (_, index) => [
    `#EXTINF:${SEGMENT_SECONDS.toFixed(3)},`,
    `${segments}/${first + index}.m4s`,
  ]).flat();
}

const lines = (texts: string[]) => `${texts.join('\n')}\n`;
