import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { dialogTransition } from '@/platform/stack';
import { navigateTo } from './navigateTo';
import type { RootParams, RouteParams } from './params';
import type { Destination } from './useNavigationStore';

/** The transition must have reached the screen before the navigation starts. */
const TRANSITION_SET = 100;

/** Closes a screen of the root stack downwards, like a dialog, and leads to another one. */
export function useNavigationClose() {
  const navigation = useNavigation<NativeStackNavigationProp<RootParams>>();

  const onNavigationClose = (destination: Destination, params?: RouteParams) => {
    navigation.setOptions(dialogTransition);
    setTimeout(() => navigation.dispatch(navigateTo(destination, params)), TRANSITION_SET);
  };

  return { onNavigationClose };
}
