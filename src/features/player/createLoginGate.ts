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
export const createLoginGate = ({
  handOver,
  handleDisablePlayerFullScreen,
  handlePIPModePlayerScreen,
}: FloatingView) => ({
  handOver,
  handleDisablePlayerFullScreen,
  handlePIPModePlayerScreen,

  /** Opens a screen beside the player, which goes on as the mini player. */
  leaveFor: (screen: NavigationRequest) =>
    handOver(() => {
      handlePIPModePlayerScreen();
      NavigationEventEmitter.navigate(screen);
    }),

  /** Whether somebody is signed in. Guests get the sign-in, and press again after it. */
  async onCheckLoginUser() {
    if (useUserStore.getState().userInfo) return true;
    await handOver(openLogin);
    return false;
  },
});
