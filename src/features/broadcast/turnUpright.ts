import { orientationService } from '@/platform/orientation';
import { useBroadcastStore } from './state/useBroadcastStore';

/** How long the window takes to turn, in milliseconds. Another screen would be laid out on its side. */
const TURN_TIME = 300;

/** Turns a studio that lies on its side, for whatever is to be seen next. Resolves once the window stands upright. */
export async function turnUpright() {
  const { isHorizontalMode, setFadeIn, setIsHorizontalMode } = useBroadcastStore.getState();
  if (!isHorizontalMode) return;
  setFadeIn(true);
  setIsHorizontalMode(false);
  orientationService.lockToPortrait();
  await new Promise((resolve) => setTimeout(resolve, TURN_TIME));
}
