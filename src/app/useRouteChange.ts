import type { Route } from '@react-navigation/native';
import { useRef } from 'react';
import { Log } from '@/api/endpoints/Log';
import { navigationRef } from '@/navigation/container';
import { DirectRoutes } from '@/navigation/routes';
import { usePipStore } from '@/stores/usePipStore';

/** While one of these is focused, the floating players stay behind the screens. */
const signInRoutes: string[] = [
  DirectRoutes.AUTH,
  DirectRoutes.AUTH_SUBMIT,
  DirectRoutes.BIRTH,
  DirectRoutes.EMAIL_SIGNUP,
  DirectRoutes.PW_SIGNUP,
  DirectRoutes.CHANNEL_SIGNUP,
  DirectRoutes.ACCOUNT_USED,
  DirectRoutes.ACCOUNT_LEAVED,
  DirectRoutes.ACCOUNT_BLOCK,
  DirectRoutes.EMAIL_FORGETPW,
  DirectRoutes.OTP_FORGETPW,
  DirectRoutes.PW_FORGETPW,
];

/** The server knows these two pages without a slash in front. */
function toPageType({ name, params }: Pick<Route<string>, 'name' | 'params'>): string {
  const { item, channelId } = (params ?? {}) as { item?: { idx: number }; channelId?: string };
  if (name === DirectRoutes.CATEGORY_DETAIL) return `${name}/${item?.idx}`;
  if (name === DirectRoutes.CHANNEL_DETAIL) return `${name}/${channelId}`;
  return `/${name}`;
}

/** Follows the focused screen: reports each page that is opened after the first, and clears the way for the sign-in. */
export function useRouteChange() {
  const shown = useRef('');

  const notice = () => {
    const route = navigationRef.getCurrentRoute();
    if (!route || route.name === shown.current) return undefined;
    shown.current = route.name;
    usePipStore.getState().setIsCustomPip(!signInRoutes.includes(route.name));
    return route;
  };

  return {
    onReady: () => void notice(),
    onStateChange: () => {
      const route = notice();
      if (!route) return;
      Log.postPageViewLog({ pageType: toPageType(route) }).catch((error: unknown) => console.warn(String(error)));
    },
  };
}
