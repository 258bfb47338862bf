import { findBoxes } from './boxes';
import type { Box } from './boxes';

/** What the head of a recording tells of its picture. */
export interface Picture {
  trackId: number;
  /** Ticks per second. */
  timescale: number;
  width: number;
  height: number;
  /** As playlists name it. */
  codec: string;
}

/** In a "full" box a version and three bytes of flags stand before the fields. */
const FIELDS = 4;

/** Before the boxes in a description of a picture's coding stand its own fields. */
const SAMPLE_ENTRY = 78;

const HAS_OFFSET = 0x1;
const HAS_FIRST_FLAGS = 0x4;
const HAS_DURATIONS = 0x100;
/** Size, flags and shift of each sample, four bytes each where they are present. */
const OTHER_FIELDS = [0x200, 0x400, 0x800];

const flagsOf = (file: Buffer, { body }: Box) => file.readUInt32BE(body) & 0xffffff;

/** Skips a creation and a change date, which take eight bytes each in version 1. */
const afterDates = (file: Buffer, { body }: Box) => body + FIELDS + (file[body] === 1 ? 16 : 8);

/** Reads the `moov` box; nothing when there is no picture in H.264. */
export function readPicture(head: Buffer): Picture | undefined {
  for (const track of findBoxes(head, 'moov/trak')) {
    const find = (path: string) => findBoxes(head, path, track.body, track.end)[0];
    const [size, time, codings] = [find('tkhd'), find('mdia/mdhd'), find('mdia/minf/stbl/stsd')];
    if (!size || !time || !codings) continue;
    const coding = findBoxes(head, 'avc1', codings.body + FIELDS + 4, codings.end)[0];
    const setup = coding && findBoxes(head, 'avcC', coding.body + SAMPLE_ENTRY, coding.end)[0];
    if (!setup) continue;
    return {
      trackId: head.readUInt32BE(afterDates(head, size)),
      timescale: head.readUInt32BE(afterDates(head, time)),
      width: head.readUInt16BE(size.end - 8),
      height: head.readUInt16BE(size.end - 4),
      codec: `avc1.${head.toString('hex', setup.body + 1, setup.body + 4)}`,
    };
  }
  return undefined;
}

function isPicture(fragment: Buffer, { body, end }: Box, { trackId }: Picture): boolean {
  const [head] = findBoxes(fragment, 'tfhd', body, end);
  return head !== undefined && fragment.readUInt32BE(head.body + FIELDS) === trackId;
}

/** Where a fragment's pictures begin and how long they last, in seconds. */
export function readTimes(fragment: Buffer, picture: Picture): { start: number; duration: number } {
  const { timescale } = picture;
  const track = findBoxes(fragment, 'moof/traf').find((box) => isPicture(fragment, box, picture));
  if (!track) return { start: 0, duration: 0 };
  const [time] = findBoxes(fragment, 'tfdt', track.body, track.end);
  const place = time!.body + FIELDS;
  const start = fragment[time!.body] === 1 ? Number(fragment.readBigUInt64BE(place)) : fragment.readUInt32BE(place);
  const runs = findBoxes(fragment, 'trun', track.body, track.end);
  const ticks = runs.reduce((sum, run) => sum + lengthOf(fragment, run), 0);
  return { start: start / timescale, duration: ticks / timescale };
}

/** The first part of a fragment. Its later pictures and sounds stay in the file, but are no longer counted. */
export function toBeginning(fragment: Buffer, share: number): Buffer {
  const shortened = Buffer.from(fragment);
  for (const { body } of findBoxes(shortened, 'moof/traf/trun')) {
    const count = body + FIELDS;
    shortened.writeUInt32BE(Math.ceil(shortened.readUInt32BE(count) * share), count);
  }
  return shortened;
}

/**
 * Gives a fragment's last sound the duration of the one before it. Chromium records only a third of it, and where sound
 * is missing, a browser that plays the stream leaves out all pictures up to the next whole one.
 */
export function closeSoundGap(fragment: Buffer, picture: Picture) {
  for (const track of findBoxes(fragment, 'moof/traf')) {
    if (isPicture(fragment, track, picture)) continue;
    for (const run of findBoxes(fragment, 'trun', track.body, track.end)) {
      const { first, count, step } = durationsIn(fragment, run);
      const last = first + (count - 1) * step;
      if (count > 1) fragment.copy(fragment, last, last - step, last - step + 4);
    }
  }
}

/** The place of a run's first duration, their number, and how far they stand apart. */
function durationsIn(fragment: Buffer, run: Box) {
  const flags = flagsOf(fragment, run);
  const count = flags & HAS_DURATIONS ? fragment.readUInt32BE(run.body + FIELDS) : 0;
  const step = 4 * (1 + OTHER_FIELDS.filter((field) => flags & field).length);
  const first = run.body + FIELDS + 4 + (flags & HAS_OFFSET ? 4 : 0) + (flags & HAS_FIRST_FLAGS ? 4 : 0);
  return { first, count, step };
}

function lengthOf(fragment: Buffer, run: Box): number {
  const { first, count, step } = durationsIn(fragment, run);
  let ticks = 0;
  for (let sample = 0; sample < count; sample++) ticks += fragment.readUInt32BE(first + sample * step);
  return ticks;
}
