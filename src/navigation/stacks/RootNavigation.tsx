import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { useEffect } from 'react';
import { createStack } from '@/platform/stack';
import type { RootParams } from '../params';
import { DirectRoutes } from '../routes';
import { preloadScreens } from './lazyScreen';
import { returningRouter } from './returningRouter';
import { screenLayout } from './screenLayout';
import { screens } from './screens';
import { useNavigationRequests } from './useNavigationRequests';

const Stack = createStack<RootParams>();

const slide: NativeStackNavigationOptions = {
  headerShown: false,
  gestureEnabled: true,
  animation: 'slide_from_right',
};

/** After the first pictures. */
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
      {Object.entries(screens).map(([name, { component, options }]) => (
        <Stack.Screen key={name} name={name as keyof RootParams} component={component} options={options} />
      ))}
    </Stack.Navigator>
  );
}
