import { open, rm } from 'node:fs/promises';
import type { FileHandle } from 'node:fs/promises';
import { basename } from 'node:path';
import { closeSoundGap, readPicture, readTimes } from './fragments';
import type { Picture } from './fragments';
import { boxesIn } from './boxes';

export interface Segment {
  /** Place and size in the file. */
  place: number;
  size: number;
  /** Seconds. */
  duration: number;
  /** Pictures are missing between this segment and the one before it. */
  isAfterGap: boolean;
}

/** Seconds without pictures that count as a gap. Shorter ones come from the sender's uneven clock. */
const GAP = 0.5;

/** The shortest duration of a segment. A picture lasts until the next one, so a single one has hardly any. */
const SHORTEST = 0.01;

/**
 * A stream as a studio sends it: a fragmented MP4 file that grows. Each fragment starts with a whole picture and serves
 * as a segment as it is. All of it is kept on the disk, for the replay.
 */
export class Recording {
  readonly segments: Segment[] = [];
  head = Buffer.alloc(0);
  picture?: Picture;
  private size = 0;
  private end = 0;

  private constructor(
    private readonly path: string,
    private readonly file: FileHandle,
  ) {}

  static create = async (path: string) => new Recording(path, await open(path, 'w+'));

  /** Stands in the addresses of the segments. Nobody can guess it, so they open only to those who have a playlist. */
  get name(): string {
    return basename(this.path);
  }

  /** Seconds. */
  get duration(): number {
    return this.segments.reduce((sum, { duration }) => sum + duration, 0);
  }

  /** Takes whole boxes, in the order in which they were made. */
  async add(part: Buffer) {
    const boxes = [...boxesIn(part)];
    for (const [index, { type, start, end }] of boxes.entries()) {
      if (type === 'ftyp' || type === 'moov') this.readHead(part.subarray(start, end));
      if (type === 'moof') await this.addFragment(part.subarray(start, boxes[index + 1]?.end ?? end));
    }
  }

  async read({ place, size }: Segment): Promise<Buffer> {
    const { buffer } = await this.file.read(Buffer.alloc(size), 0, size, place);
    return buffer;
  }

  async remove() {
    await this.file.close();
    await rm(this.path, { force: true });
  }

  private readHead(box: Buffer) {
    this.head = Buffer.concat([this.head, box]);
    this.picture = readPicture(this.head);
  }

  private async addFragment(fragment: Buffer) {
    if (!this.picture) return;
    const { start, duration } = readTimes(fragment, this.picture);
    if (!duration) return;
    closeSoundGap(fragment, this.picture);
    const place = this.size;
    this.size += fragment.length;
    await this.file.write(fragment, 0, fragment.length, place);
    const isAfterGap = this.segments.length > 0 && Math.abs(start - this.end) > GAP;
    this.segments.push({ place, size: fragment.length, duration: Math.max(SHORTEST, duration), isAfterGap });
    this.end = start + duration;
  }
}
