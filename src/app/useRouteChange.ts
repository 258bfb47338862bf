import type { Route } from '@react-navigation/native';
import { useRef } from 'react';
import { Log } from '@/api/endpoints/Log';
import { navigationRef } from '@/navigation/container';
import { DirectRoutes } from '@/navigation/routes';
import { signInRoutes } from '@/navigation/signInRoutes';
import { usePipStore } from '@/stores/usePipStore';

/** The name by which the server knows an opened screen. Only these two have no slash in front. */
function toPageType({ name, params }: Pick<Route<string>, 'name' | 'params'>): string {
  const { item, channelId } = (params ?? {}) as { item?: { idx: number }; channelId?: string };
  if (name === DirectRoutes.CATEGORY_DETAIL) return `${name}/${item?.idx}`;
  if (name === DirectRoutes.CHANNEL_DETAIL) return `${name}/${channelId}`;
  return `/${name}`;
}

/** Reports each screen that is opened after the first one, and hides the floating players during the sign-in. */
export function useRouteChange() {
  const shown = useRef('');

  const notice = () => {
    const route = navigationRef.getCurrentRoute();
    if (!route || route.name === shown.current) return undefined;
    shown.current = route.name;
    // The floating players stay behind the sign-in.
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
