/** No side of a photo from the camera is longer. */
const LONGEST_SIDE = 300;

/** The size at which a photo is kept: its own shape, never enlarged. */
export function toPhotoSize({ width, height }: { width: number; height: number }) {
  const scale = Math.min(1, LONGEST_SIDE / Math.max(width, height));
  return { width: Math.round(width * scale), height: Math.round(height * scale) };
}
