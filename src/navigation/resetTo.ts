import type { NavigationState, PartialRoute, Route } from '@react-navigation/native';
import { CommonActions } from '@react-navigation/native';

type OpenScreen = NavigationState['routes'][number];

/** Leaves these screens open, the last one in front. Those that were open before stay as they are. */
export const resetTo = (state: NavigationState, routes: (OpenScreen | PartialRoute<Route<string>>)[]) =>
  CommonActions.reset({ ...state, routes, index: routes.length - 1 });
