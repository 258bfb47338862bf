import type { Route } from '@react-navigation/native';
import { useCallback } from 'react';
import { useUserStore } from '@/stores/useUserStore';
import type { RouteWithParams } from './params';
import { DirectRoutes } from './routes';
import { useNavigationEvent } from './useNavigationEvent';
import type { AfterSignIn } from './useNavigationStore';
import { useNavigationStore } from './useNavigationStore';

interface Actions extends Pick<AfterSignIn, 'onSuccessAuth'> {
  /** What a signed-in member does at once. */
  onLogin?: () => void;
  /** Runs just before the sign-in opens: the place to close sheets and leave full screen. */
  onNonLogin?: () => void;
}

/** Where the sign-in leads: to a route, back to a screen by its own record, or home. */
type AfterGate = RouteWithParams<'destRoute', 'paramsRoute'> | { destRoute?: Route<string>; paramsRoute?: undefined };

/** Runs `onLogin` for a member. Sends a guest to the sign-in, which leads to `destRoute` afterwards. */
export function useCheckLogin() {
  const userInfo = useUserStore((state) => state.userInfo);
  const setHandleAuthSuccessStore = useNavigationStore((state) => state.setHandleAuthSuccessStore);
  const { navigate } = useNavigationEvent();

  const onCheckLogin = useCallback(
    ({ onLogin, onNonLogin, destRoute, paramsRoute, onSuccessAuth }: Actions & AfterGate) => {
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
