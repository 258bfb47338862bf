import type { SnapShotBoundaryInfo } from '@/api/records/snapShots';

// Small pictures of a video: single ones for the seek bar, and sheets of many for the film of the clip's editor.

/** A sheet holds so many of them, row after row. */
export const SNAPSHOT_COLUMN_COUNT = 10;
export const SNAPSHOT_ROW_COUNT = 10;

/** The size of each picture on the sheet, in pixels. */
export const SNAPSHOT_WIDTH = 640;
export const SNAPSHOT_HEIGHT = 360;

/** The seconds of the video between one picture and the next. */
export const SNAPSHOT_DURATION = 3;

const ROW_DURATION = SNAPSHOT_COLUMN_COUNT * SNAPSHOT_DURATION;
export const SHEET_DURATION = SNAPSHOT_ROW_COUNT * ROW_DURATION;

/** Where on which sheet the picture of a moment stands. */
export const getTile = (seconds: number) => ({
  sheet: Math.floor(seconds / SHEET_DURATION),
  row: Math.floor((seconds % SHEET_DURATION) / ROW_DURATION),
  column: Math.floor((seconds % ROW_DURATION) / SNAPSHOT_DURATION),
});

/** The single picture that stands for a moment: the one before it, which surely exists. */
export function getSnapShotUrl({ base_url, end_number }: SnapShotBoundaryInfo, seconds: number): string {
  const number = Math.max(0, Math.floor(seconds / SNAPSHOT_DURATION) - 1);
  return `${base_url}/${Math.min(number, end_number)}.jpg`;
}
