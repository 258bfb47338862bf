import { StackActions } from '@react-navigation/native';
import { DirectRoutes } from '@/navigation/routes';
import { useStackNavigation } from '@/navigation/useStackNavigation';
import { useBroadcastStore } from '../state/useBroadcastStore';
import { turnUpright } from '../turnUpright';

/** The one way out of the studio. */
export function useBroadcastCloseScreen() {
  const { navigation, route } = useStackNavigation();

  /** Closes the studio. While it is live, it stays open and the answer is `true`, unless `force` is set. */
  async function handelBroadcastCloseScreenButton(force = false): Promise<true | undefined> {
    const { startBroadcast, cancelStart } = useBroadcastStore.getState();
    if (startBroadcast && !force) return true;
    // The studio is still there while it slides away, and would go live behind the next screen.
    cancelStart();
    await turnUpright();
    const { key, routes } = navigation.getState();
    const place = routes.findIndex((open) => open.key === route.key);
    if (place < 0) return undefined;
    // After a reload of the page nothing lies beneath the studio. What lies above it stays.
    const action = place > 0 ? StackActions.pop() : StackActions.replace(DirectRoutes.HOME_TAB);
    navigation.dispatch({ ...action, target: key });
    return undefined;
  }

  return { handelBroadcastCloseScreenButton };
}
