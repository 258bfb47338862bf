import { createLoginGate } from '@/features/player/createLoginGate';
import { vodView } from '@/features/player/floatingViews';
import { useCheckLogin } from '@/navigation/useCheckLogin';
import { useUserStore } from '@/stores/useUserStore';
import type { MemberAction } from './useCommentActions';

export const { onCheckLoginUser, leaveFor } = createLoginGate(vodView);

/** Lets members through. For guests the video becomes the mini player, and what they wanted is done after the sign-in. */
export function useVideoLogin(closeModals: () => void) {
  const { onCheckLogin } = useCheckLogin();
  return ({ onLogin, onSuccessAuth }: Omit<MemberAction, 'asks'>) => {
    if (useUserStore.getState().userInfo) {
      onLogin();
      return;
    }
    closeModals();
    void vodView.handOver(() =>
      onCheckLogin({ onNonLogin: vodView.handlePIPModePlayerScreen, onSuccessAuth: () => void onSuccessAuth() }),
    );
  };
}
