import { useNavigation, useRoute } from '@react-navigation/native';
import type { RouteProp } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import type { RootParams } from './params';

/** The navigator and the route of the calling screen. `navigate` goes back to a screen that is already open. */
export function useStackNavigation<Route extends keyof RootParams = keyof RootParams>() {
  const navigation = useNavigation<NativeStackNavigationProp<RootParams, Route>>();
  const route = useRoute<RouteProp<RootParams, Route>>();
  const canGoBack = navigation.canGoBack();
  const goBack = () => {
    if (canGoBack) navigation.goBack();
  };
  return { navigation, route, goBack };
}
