import { LOOP_SECONDS, SEGMENT_SECONDS } from './renditions';

/** One picture of a recording is kept for every so many seconds. */
export const STILL_SECONDS = 3;

const WIDTH = 640;
const HEIGHT = 360;
const SHEET_SIDE = 10;
export const STILLS_PER_SHEET = SHEET_SIDE ** 2;

/** JPEG codes a picture in blocks of 16 × 16 points; a line is one row of them. */
const LINE_HEIGHT = 16;
const LINES_PER_PAIR = (HEIGHT * 2) / LINE_HEIGHT;

const START_OF_FRAME = 0xffc0;
const START_OF_SCAN = 0xffda;
const END = Buffer.from([0xff, 0xd9]);

/**
 * The stills of one loop, a pair for each key frame: the picture itself and below it the one that stands ten stills
 * later, its neighbour below on a sheet. (A single picture is 22½ lines high, a pair exactly 45.)
 *
 * In the file each line can be decoded alone. So single pictures and whole sheets of a hundred are put together from
 * its lines as they are, and nothing is coded anew.
 */
export class FilmStrip {
  private readonly head: Buffer;
  /** Where the head tells the picture's height and width. */
  private readonly size: number = 0;
  private readonly lines: Buffer[] = [];

  constructor(file: Buffer) {
    let place = 2;
    for (let marker = 0; marker !== START_OF_SCAN; place += 2 + file.readUInt16BE(place + 2)) {
      marker = file.readUInt16BE(place);
      if (marker === START_OF_FRAME) this.size = place + 5;
    }
    this.head = file.subarray(0, place);
    for (let mark = file.indexOf(0xff, place); place < file.length; mark = file.indexOf(0xff, mark + 2)) {
      if (file[mark + 1] === 0) continue;
      this.lines.push(file.subarray(place, mark));
      place = file[mark + 1] === END[1] ? file.length : mark + 2;
    }
  }

  still(index: number): Buffer {
    return this.join(WIDTH, HEIGHT, this.pairAt(index).slice(0, Math.ceil(HEIGHT / LINE_HEIGHT)));
  }

  /** A sheet of a hundred stills, from the given one on. */
  sheet(from: number): Buffer {
    const lines: Buffer[] = [];
    for (let row = 0; row < SHEET_SIDE; row += 2) {
      const first = from + row * SHEET_SIDE;
      const pairs = Array.from({ length: SHEET_SIDE }, (_, column) => this.pairAt(first + column));
      for (let line = 0; line < LINES_PER_PAIR; line++) lines.push(...pairs.map((pair) => pair[line]!));
    }
    return this.join(WIDTH * SHEET_SIDE, HEIGHT * SHEET_SIDE, lines);
  }

  private pairAt(index: number): Buffer[] {
    const first = keyFrameAt(index) * LINES_PER_PAIR;
    return this.lines.slice(first, first + LINES_PER_PAIR);
  }

  private join(width: number, height: number, lines: Buffer[]): Buffer {
    const head = Buffer.from(this.head);
    head.writeUInt16BE(height, this.size);
    head.writeUInt16BE(width, this.size + 2);
    const marked = lines.flatMap((line, index) =>
      index ? [Buffer.from([0xff, 0xd0 + ((index - 1) % 8)]), line] : [line],
    );
    return Buffer.concat([head, ...marked, END]);
  }
}

/** Number of the loop's key frame that a still shows. */
const keyFrameAt = (index: number) => Math.floor(((index * STILL_SECONDS) % LOOP_SECONDS) / SEGMENT_SECONDS);

/** In which order the pictures stand in the file: moments of the loop, in seconds. */
export const filmStripMoments = Array.from({ length: LOOP_SECONDS / SEGMENT_SECONDS }, (_, keyFrame) => {
  const moment = keyFrame * SEGMENT_SECONDS;
  return [moment, (moment + SHEET_SIDE * STILL_SECONDS) % LOOP_SECONDS];
}).flat();
