import { useCallback } from 'react';
import { useUserStore } from '@/stores/useUserStore';
import { DirectRoutes } from './routes';
import { useNavigationEvent } from './useNavigationEvent';
import { useNavigationStore, type AfterSignIn } from './useNavigationStore';

interface GateRequest extends AfterSignIn {
  /** What a signed-in member does at once. */
  onLogin?: () => void;
  /** Runs just before the sign-in opens: the place to close sheets and leave full screen. */
  onNonLogin?: () => void;
}

/** Lets members through and sends everybody else to the sign-in, which goes on where the request says. */
export function useCheckLogin() {
  const userInfo = useUserStore((state) => state.userInfo);
  const setHandleAuthSuccessStore = useNavigationStore((state) => state.setHandleAuthSuccessStore);
  const { navigate } = useNavigationEvent();

  const onCheckLogin = useCallback(
    ({ onLogin, onNonLogin, destRoute, paramsRoute, onSuccessAuth }: GateRequest) => {
      if (userInfo) {
        onLogin?.();
        return;
      }
      onNonLogin?.();
      setHandleAuthSuccessStore({ destRoute, paramsRoute, onSuccessAuth });
      navigate({ action: 'navigate', navigateName: DirectRoutes.AUTH });
    },
    [userInfo, setHandleAuthSuccessStore, navigate],
  );

  return { onCheckLogin };
}
