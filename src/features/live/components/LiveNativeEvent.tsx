import { liveView } from '@/features/player/floatingViews';
import { useVideoResolution } from '@/features/player/useVideoResolution';

/** Watches the native player while the live view is open. Draws nothing. */
export function LiveNativeEvent() {
  useVideoResolution(liveView);
  return null;
}
