import type { VideoLevel } from './types';

const shorterSide = ({ width, height }: VideoLevel) => Math.min(width, height);

interface ChosenLevel {
  /** The quality's place in the list; -1 sets no limit. */
  level: number;
  /** True when only this quality may play; otherwise it is the highest that may. */
  isFixed: boolean;
}

/** A chosen size that the stream doesn't have, or a limit below its lowest quality, can't stop it from playing. */
export function chooseLevel(
  levels: VideoLevel[],
  { quality = 0, maxBitRate = 0 }: { quality?: number; maxBitRate?: number },
): ChosenLevel {
  const highestFirst = [...levels].sort((one, other) => other.bitRate - one.bitRate);
  // 0 is no choice, and in a level a size that the server doesn't tell.
  const ofSize = quality ? highestFirst.filter((level) => shorterSide(level) === quality) : [];
  const isFixed = ofSize.length > 0;
  if (!isFixed && maxBitRate === 0) return { level: -1, isFixed };
  const candidates = isFixed ? ofSize : highestFirst;
  const best = candidates.find(({ bitRate }) => maxBitRate === 0 || bitRate <= maxBitRate) ?? candidates.at(-1);
  return { level: best ? levels.indexOf(best) : -1, isFixed };
}
