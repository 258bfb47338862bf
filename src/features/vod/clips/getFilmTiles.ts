import type { getTile } from '../snapShots/snapShots';
import { SNAPSHOT_COLUMN_COUNT, SNAPSHOT_DURATION } from '../snapShots/snapShots';

type Tile = ReturnType<typeof getTile>;

/** How many pictures the filmstrip takes from each image sheet. If there are several sheets, that is one a minute. */
export const TILES = 5;

const MINUTE = 60;

/** The pictures of a filmstrip. The last minute is shown by the middle of what there is of it. */
export function getFilmTiles(sheetCount: number, endTime: number): Tile[] {
  if (sheetCount === 1) {
    const step = Math.floor(endTime / 1000 / TILES);
    return Array.from({ length: TILES }, (_, index) => {
      const picture = Math.floor((index * step) / SNAPSHOT_DURATION);
      return { sheet: 0, row: Math.floor(picture / SNAPSHOT_COLUMN_COUNT), column: picture % SNAPSHOT_COLUMN_COUNT };
    });
  }
  const seconds = Math.round(endTime / 1000);
  const count = Math.min(Math.ceil(seconds / MINUTE), sheetCount * TILES);
  return Array.from({ length: count }, (_, minute) => ({
    sheet: Math.floor(minute / TILES),
    row: (minute % TILES) * 2,
    column: Math.floor(Math.min(seconds - minute * MINUTE, MINUTE) % MINUTE / (2 * SNAPSHOT_DURATION)),
  }));
}
