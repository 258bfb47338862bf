import type { Size } from '@/platform/window/types';
import type { QualityOption } from '@/stores/qualityOption';
import { automaticQuality } from '@/stores/qualityOption';

/** "Auto(720p)" where the size of the picture is known. */
export function resolveLabel({ label }: QualityOption, { width, height }: Size): string {
  const size = Math.min(width, height);
  return label === automaticQuality.label && size > 0 ? `${label}(${size}p)` : label;
}
