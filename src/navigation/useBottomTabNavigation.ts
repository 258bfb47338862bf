import type { BottomTabNavigationProp } from '@react-navigation/bottom-tabs';
import type { CompositeNavigationProp, RouteProp } from '@react-navigation/native';
import { useNavigation, useRoute } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import type { RootParams, TabParams } from './params';
import { useStackNavigation } from './useStackNavigation';

type TabNavigation<Route extends keyof TabParams> = CompositeNavigationProp<
  BottomTabNavigationProp<TabParams, Route>,
  NativeStackNavigationProp<RootParams>
>;

/** `useStackNavigation` for the screens of the bottom tabs, which reach those of the root stack as well. */
export function useBottomTabNavigation<Route extends keyof TabParams = keyof TabParams>() {
  const navigation = useNavigation<TabNavigation<Route>>();
  const route = useRoute<RouteProp<TabParams, Route>>();
  const { goBack } = useStackNavigation();
  return { navigation, route, goBack };
}
