import type { PaidRoute } from '@/features/billing/useSubscribeInfo';
import type { NavigationRequest } from '@/navigation/NavigationEventEmitter';
import { NavigationEventEmitter } from '@/navigation/NavigationEventEmitter';
import { DirectRoutes } from '@/navigation/routes';
import { usePipStore } from '@/stores/usePipStore';
import { useUserStore } from '@/stores/useUserStore';
import type { FloatingView } from './state/createFloatingView';

function openLogin() {
  usePipStore.getState().setIsCustomPip(false);
  NavigationEventEmitter.navigate({ action: 'navigate', navigateName: DirectRoutes.AUTH });
}

/** How a floating view lets another screen take over. */
export function createLoginGate({
  handOver,
  handleDisablePlayerFullScreen,
  handlePIPModePlayerScreen,
  snapPoint,
}: FloatingView) {
  /** Opens a screen beside the player, which goes on as the mini player. */
  const leaveFor = (screen: NavigationRequest) =>
    handOver(() => {
      // The second click of a double click comes here too, after the first has made the view the mini player.
      if (snapPoint.value === 1) return;
      handlePIPModePlayerScreen();
      NavigationEventEmitter.navigate(screen);
    });

  return {
    handOver,
    handleDisablePlayerFullScreen,
    handlePIPModePlayerScreen,
    leaveFor,

    /** Whether somebody is signed in. Guests get the sign-in, and press again after it. */
    async onCheckLoginUser() {
      if (useUserStore.getState().userInfo) return true;
      await handOver(openLogin);
      return false;
    },

    /** Opens the screen to which a purchase leads, or the sign-in. */
    goTo(navigateName: PaidRoute) {
      if (navigateName === DirectRoutes.AUTH) void handOver(openLogin);
      else void leaveFor({ action: 'navigate', navigateName });
    },
  };
}
