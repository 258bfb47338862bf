import type { CommonActions } from '@react-navigation/native';
import type { RouteParams } from './params';
import type { Destination } from './useNavigationStore';

/**
 * The action that leads to a destination. A route object from the navigation's state brings that very screen back as it
 * was, which the library's own function for such actions can't ask for.
 */
export function navigateTo(destination: Destination, params?: RouteParams): CommonActions.Action {
  const route = typeof destination === 'string' ? { name: destination } : destination;
  return { type: 'NAVIGATE', payload: { ...route, params: params ?? ('params' in route ? route.params : undefined) } };
}
