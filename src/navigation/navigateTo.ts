import { CommonActions } from '@react-navigation/native';
import type { Destination } from './useNavigationStore';

/** The action that leads to a destination. A route's own record brings that very screen back as it was. */
export function navigateTo(destination: Destination, params?: object) {
  const route = typeof destination === 'string' ? { name: destination } : destination;
  return CommonActions.navigate({ ...route, params: params ?? ('params' in route ? route.params : undefined) });
}
