const BUBBLE = { upright: 100, fullScreen: 135 };

export const getBubbleWidth = (isFullScreen: boolean) => (isFullScreen ? BUBBLE.fullScreen : BUBBLE.upright);

/** How far the bubble stands from the start of its track: above the thumb, and never beyond the ends. */
export function getBubbleOffset(progress: number, trackWidth: number, isFullScreen: boolean): number {
  'worklet';
  const bubble = isFullScreen ? BUBBLE.fullScreen : BUBBLE.upright;
  const reach = trackWidth + (isFullScreen ? 32 : 16);
  const offset = (reach - bubble / 2 + 16) * progress - bubble / 2 + 10;
  return Math.max(0, Math.min(offset, trackWidth - bubble));
}
