import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import type { ComponentType } from 'react';
import { accountRoutes } from '@/features/account/routes';
import { authRoutes } from '@/features/auth/routes';
import { billingRoutes } from '@/features/billing/routes';
import { broadcastRoutes } from '@/features/broadcast/routes';
import { browseRoutes } from '@/features/browse/routes';
import { channelRoutes } from '@/features/channel/routes';
import { debugRoutes } from '@/features/debug/routes';
import { liveRoutes } from '@/features/live/routes';
import type { StackRoute, TabRoute } from '../routes';
import type { ScreenTable } from '../ScreenTable';
import { lazyScreen } from './lazyScreen';

interface RouteScreen {
  component: ComponentType;
  options?: NativeStackNavigationOptions;
}

/** In the order in which their code is fetched ahead: what is opened most comes first. */
const tables: ScreenTable[] = [
  browseRoutes,
  accountRoutes,
  authRoutes,
  channelRoutes,
  billingRoutes,
  broadcastRoutes,
  liveRoutes,
  debugRoutes,
];

const screens = new Map<string, RouteScreen>(
  tables
    .flatMap((table) => Object.entries(table))
    .map(([name, { load, options }]) => [name, { component: lazyScreen(load), options }]),
);

/** What a route shows. Home has none: it comes with the start. */
export const getScreen = (name: StackRoute | TabRoute): RouteScreen => screens.get(name)!;
