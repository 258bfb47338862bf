/** Draws a picture, or a video's present one, into a new file of the given size. */
export async function toPicture(
  shown: CanvasImageSource,
  size: { width: number; height: number },
  type = 'image/jpeg',
): Promise<Blob> {
  const canvas = Object.assign(document.createElement('canvas'), size);
  const context = canvas.getContext('2d')!;
  context.imageSmoothingQuality = 'high';
  context.drawImage(shown, 0, 0, size.width, size.height);
  const picture = await new Promise<Blob | null>((resolve) => canvas.toBlob(resolve, type, 0.9));
  if (!picture) throw new Error('The picture could not be drawn');
  return picture;
}
