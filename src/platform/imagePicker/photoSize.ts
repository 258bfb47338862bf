/** No side of a photo from the camera is longer. */
const CAMERA_SIDE = 300;

/** The size at which a photo is kept: its own shape, never enlarged. */
export function toPhotoSize({ width, height }: { width: number; height: number }, longestSide = CAMERA_SIDE) {
  const scale = Math.min(1, longestSide / Math.max(width, height));
  const toSide = (side: number) => Math.max(1, Math.round(side * scale));
  return { width: toSide(width), height: toSide(height) };
}
