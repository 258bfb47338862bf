import { useNavigation } from '@react-navigation/native';
import { StackActions } from '@react-navigation/native';
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { useEffect } from 'react';
import { createStack } from '@/platform/stack';
import { NavigationEventEmitter } from '../NavigationEventEmitter';
import { navigateTo } from '../navigateTo';
import type { RootParams } from '../params';
import { DirectRoutes } from '../routes';
import { returningRouter } from './returningRouter';
import { screens } from './screens';

const Stack = createStack<RootParams>();

const slide: NativeStackNavigationOptions = {
  headerShown: false,
  gestureEnabled: true,
  animation: 'slide_from_right',
};

/** Performs what code outside the screens asks for. */
function useNavigationRequests() {
  const navigation = useNavigation();

  useEffect(() => {
    NavigationEventEmitter.addChangeListener(({ action, navigateName, params }) => {
      if (action === 'navigate') navigation.dispatch(navigateTo(navigateName, { ...params }));
      if (action === 'push') navigation.dispatch(StackActions.push(navigateName, { ...params }));
      if (action === 'reset') navigation.reset({ index: 0, routes: [{ name: navigateName }] } as never);
    });
    return () => NavigationEventEmitter.removeChangeListener();
  }, [navigation]);
}

/** Every screen of the application, on top of the bottom tabs. */
export function RootNavigation() {
  useNavigationRequests();

  return (
    <Stack.Navigator initialRouteName={DirectRoutes.HOME_TAB} screenOptions={slide} UNSTABLE_router={returningRouter}>
      {Object.entries(screens).map(([name, { component, options }]) => (
        <Stack.Screen key={name} name={name as keyof RootParams} component={component} options={options} />
      ))}
    </Stack.Navigator>
  );
}
