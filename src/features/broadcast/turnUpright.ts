import { orientationService } from '@/platform/orientation';
import { whenUpright } from '@/platform/orientation/whenUpright';
import { useBroadcastStore } from './state/useBroadcastStore';

/** Turns a studio that lies on its side, for whatever is to be seen next. Resolves once the window stands upright. */
export async function turnUpright() {
  const { isHorizontalMode, setFadeIn, setIsHorizontalMode } = useBroadcastStore.getState();
  if (!isHorizontalMode) return;
  setFadeIn(true);
  setIsHorizontalMode(false);
  orientationService.lockToPortrait();
  await whenUpright();
}
