import type { Size } from '@/platform/window/types';

/** The largest size in the window with the stream's shape, which `quality` gives lying on its side. */
export function fitPreview(quality: Size, window: Size): Size {
  const long = Math.max(window.width, window.height);
  const short = Math.min(window.width, window.height);
  const height = (quality.height * long) / quality.width;
  const fitted = height <= short ? [long, height] : [(quality.width * short) / quality.height, short];
  const [width = 0, depth = 0] = window.width > window.height ? fitted : fitted.reverse();
  return { width, height: depth };
}
