import { StackActions } from '@react-navigation/native';
import type { NavigationAction, Router, StackNavigationState } from '@react-navigation/native';
import type { RootParams } from '../params';
import { DirectRoutes, tabRoutes } from '../routes';

type StackRouter<Action extends NavigationAction> = Router<StackNavigationState<RootParams>, Action>;

const tabs: readonly string[] = tabRoutes;

interface Destination {
  name: string;
  params?: object;
  key?: string;
}

/**
 * Makes `navigate` return to a screen that is already open, closing what lies above it, where the library would open a
 * second one. A destination with a `key` means that very screen; a tab's name selects the tab.
 */
export const returningRouter = <Action extends NavigationAction>(
  original: StackRouter<Action>,
): Partial<StackRouter<Action>> => ({
  getStateForAction(state, action, options) {
    if (action.type !== 'NAVIGATE') return original.getStateForAction(state, action, options);
    const { name, params, key } = action.payload as Destination;

    const open = state.routes.findIndex((route) => route.key === key);
    if (open >= 0) return original.getStateForAction(state, StackActions.pop(state.index - open) as never, options);

    const payload = tabs.includes(name)
      ? { name: DirectRoutes.HOME_TAB, params: { screen: name, params } }
      : action.payload;
    return original.getStateForAction(state, { ...action, payload: { ...payload, pop: true } }, options);
  },
});
