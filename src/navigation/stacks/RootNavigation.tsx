import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { useEffect } from 'react';
import { createStack, screenFrame } from '@/platform/stack';
import type { RootParams } from '../params';
import { DirectRoutes, stackRoutes } from '../routes';
import { HomeTabStackNavigation } from './HomeTabStackNavigation';
import { preloadScreens } from './lazyScreen';
import { returningRouter } from './returningRouter';
import { screenLayout } from './screenLayout';
import { getScreen } from './screens';
import { useNavigationRequests } from './useNavigationRequests';

const Stack = createStack<RootParams>();

const slide: NativeStackNavigationOptions = {
  ...screenFrame,
  headerShown: false,
  gestureEnabled: true,
  animation: 'slide_from_right',
};

/** The other screens' code waits until Home has its first pictures, in milliseconds. */
const PRELOAD_DELAY = 3000;

/** Every screen of the application, on top of the bottom tabs. */
export function RootNavigation() {
  useNavigationRequests();
  useEffect(() => {
    const timer = setTimeout(preloadScreens, PRELOAD_DELAY);
    return () => clearTimeout(timer);
  }, []);

  return (
    <Stack.Navigator
      initialRouteName={DirectRoutes.HOME_TAB}
      screenOptions={slide}
      screenLayout={screenLayout}
      UNSTABLE_router={returningRouter}
    >
      {stackRoutes.map((name) =>
        name === DirectRoutes.HOME_TAB ? (
          <Stack.Screen key={name} name={name} component={HomeTabStackNavigation} />
        ) : (
          <Stack.Screen key={name} name={name} {...getScreen(name)} />
        ),
      )}
    </Stack.Navigator>
  );
}
