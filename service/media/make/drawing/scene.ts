import type { Brush } from './Brush';
import type { Character } from './characters';
import type { Colours } from './colour';
import type { Random } from './random';

/** What a scene is drawn on. Heights are counted in hundredths of the picture, widths in the same measure. */
export type Stage = {
  brush: Brush;
  /** The picture is 100 high and this wide. */
  wide: number;
  middle: number;
  /** From 0 to 1 through a loop; at 1 a scene looks as at 0. */
  phase: number;
  random: Random;
  colours: Colours;
  /** Tells pictures of the same scene apart. */
  take: number;
  name: string;
  /** Who is on air. A category's cover has nobody. */
  host?: Character;
};

export type DrawScene = (stage: Stage) => void;
