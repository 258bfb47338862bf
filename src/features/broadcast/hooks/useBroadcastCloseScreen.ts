import { useStackNavigation } from '@/navigation/useStackNavigation';
import { DirectRoutes } from '@/navigation/routes';
import { orientationService } from '@/platform/orientation';
import { useBroadcastStore } from '../state/useBroadcastStore';

/** How long the window takes to turn upright, in milliseconds. The screen beneath would be laid out on its side. */
const TURN_TIME = 300;

/** The one way out of the studio. */
export function useBroadcastCloseScreen() {
  const { navigation } = useStackNavigation();

  /** Refuses with `true` while the studio is live, unless forced. */
  async function handelBroadcastCloseScreenButton(force = false): Promise<true | undefined> {
    const { startBroadcast, isHorizontalMode, setFadeIn, setIsHorizontalMode, cancelStart } =
      useBroadcastStore.getState();
    if (startBroadcast && !force) return true;
    // The studio is still there while it slides away, and would go live behind the next screen.
    cancelStart();
    if (isHorizontalMode) {
      setFadeIn(true);
      setIsHorizontalMode(false);
      orientationService.lockToPortrait();
      await new Promise((resolve) => setTimeout(resolve, TURN_TIME));
    }
    if (!navigation.isFocused()) return undefined;
    // After a reload of the page nothing lies beneath the studio.
    if (navigation.canGoBack()) navigation.goBack();
    else navigation.replace(DirectRoutes.HOME_TAB);
    return undefined;
  }

  return { handelBroadcastCloseScreenButton };
}
