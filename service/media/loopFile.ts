import { boxesIn } from './boxes';
import { LOOP_SECONDS, TIMESCALE } from './renditions';

/** A fragmented MP4 file, taken apart: what a player reads first, and one fragment for each segment. */
export type LoopFile = { head: Buffer; fragments: Buffer[] };

export function readLoopFile(file: Buffer): LoopFile {
  const boxes = [...boxesIn(file)];
  const first = boxes.findIndex(({ type }) => type === 'moof');
  const fragments = boxes.flatMap((box, index) =>
    box.type === 'moof' ? [file.subarray(box.start, boxes[index + 1]!.end)] : [],
  );
  return { head: file.subarray(0, boxes[first]!.start), fragments };
}

/**
 * The same fragment, played in another round of the loop. Its start times (one for each track) move on by whole
 * loops, so that a player sees one endless recording and no restart.
 */
export function inRound(fragment: Buffer, round: number): Buffer {
  const moved = Buffer.from(fragment);
  const [moof] = boxesIn(moved);
  for (const track of boxesIn(moved, moof!.body, moof!.end)) {
    if (track.type !== 'traf') continue;
    for (const box of boxesIn(moved, track.body, track.end)) {
      if (box.type !== 'tfdt') continue;
      const time = box.body + 4;
      moved.writeBigUInt64BE(moved.readBigUInt64BE(time) + BigInt(round * LOOP_SECONDS * TIMESCALE), time);
    }
  }
  return moved;
}
