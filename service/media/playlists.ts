import type { Recording, Segment } from './Recording';
import { AUDIO_CODEC, FRAME_RATE, SEGMENT_SECONDS } from './renditions';
import type { Rendition } from './renditions';

/** Segments are numbered from this moment, so that a live playlist goes on where it was when the service restarts. */
export const FIRST_SEGMENT_AT = Date.UTC(2025, 0, 1);

/** How far back a live playlist reaches. */
const LIVE_SEGMENTS = 8;

/** In seconds. */
export interface Part {
  start: number;
  duration: number;
}

const segmentMs = SEGMENT_SECONDS * 1000;

const head = ['#EXTM3U', '#EXT-X-VERSION:7', '#EXT-X-INDEPENDENT-SEGMENTS'];

export function masterPlaylist(renditions: Rendition[]): string {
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
    ...segmentLines(segments, first, LIVE_SEGMENTS * SEGMENT_SECONDS),
  ]);
}

/**
 * A recording: a part of the loop's endless repetition. It begins with the segment that holds its start, since only the
 * first picture of a segment stands for itself, and lasts as long as it was cut.
 */
export function recordedPlaylist({ start, duration }: Part, segments: string): string {
  return lines([
    ...head,
    '#EXT-X-PLAYLIST-TYPE:VOD',
    `#EXT-X-TARGETDURATION:${SEGMENT_SECONDS}`,
    '#EXT-X-MEDIA-SEQUENCE:0',
    `#EXT-X-MAP:URI="${segments}/head.mp4"`,
    ...segmentLines(segments, Math.floor(start / SEGMENT_SECONDS), duration),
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

/** What a studio has sent: its latest segments while it is live, and afterwards a part of them. */
export function studioPlaylist({ segments: all }: Recording, address: string, part?: Part): string {
  const first = part ? findSegment(all, part.start) : Math.max(0, all.length - LIVE_SEGMENTS);
  let left = part?.duration ?? Infinity;
  const shown = all.slice(first).flatMap(({ duration, isAfterGap }, index) => {
    const wanted = left;
    left -= duration;
    if (wanted <= 0) return [];
    const text = toLines(`${address}/${first + index}.m4s`, duration, wanted);
    return [{ duration, text: isAfterGap ? ['#EXT-X-DISCONTINUITY', ...text] : text }];
  });
  return lines([
    ...head,
    ...(part ? ['#EXT-X-PLAYLIST-TYPE:VOD'] : []),
    `#EXT-X-TARGETDURATION:${Math.max(SEGMENT_SECONDS, ...shown.map(({ duration }) => Math.round(duration)))}`,
    `#EXT-X-MEDIA-SEQUENCE:${first}`,
    `#EXT-X-DISCONTINUITY-SEQUENCE:${all.slice(0, first).filter(({ isAfterGap }) => isAfterGap).length}`,
    `#EXT-X-MAP:URI="${address}/head.mp4"`,
    ...shown.flatMap(({ text }) => text),
    ...(part ? ['#EXT-X-ENDLIST'] : []),
  ]);
}

/** The index of the segment that holds a moment. */
function findSegment(segments: Segment[], moment: number): number {
  let time = 0;
  return Math.max(
    0,
    segments.findIndex(({ duration }) => (time += duration) > moment),
  );
}

/** The lines of a playlist for so many seconds, from the segment with this number on. */
const segmentLines = (segments: string, first: number, seconds: number): string[] =>
  Array.from({ length: Math.ceil(seconds / SEGMENT_SECONDS) }, (_, index) =>
    toLines(`${segments}/${first + index}.m4s`, SEGMENT_SECONDS, seconds - index * SEGMENT_SECONDS),
  ).flat();

/** A segment, or as much of its beginning as is wanted. The address tells that share in hundredths. */
function toLines(address: string, duration: number, wanted: number): string[] {
  const share = Math.min(1, Math.ceil((wanted / duration) * 100) / 100);
  return [`#EXTINF:${(duration * share).toFixed(3)},`, share === 1 ? address : `${address}?share=${share}`];
}

const lines = (texts: string[]) => `${texts.join('\n')}\n`;
