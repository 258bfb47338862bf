/// <reference types="expo/types/metro-require" />
import '@/i18n/i18n';
import { BottomSheetModalProvider } from '@gorhom/bottom-sheet';
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { QueryClientProvider } from '@tanstack/react-query';
import type { ComponentType } from 'react';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { GlobalStylesProvider } from '@/app/GlobalStylesProvider';
import { queryClient } from '@/app/queryClient';
import { Reach } from '@/components/layers/Reach';
import { useTheme } from '@/design/useTheme';
import { navigationRef } from '@/navigation/container';
import { InsetsProvider } from '@/platform/insets';
import { PLAYERS } from '@/stores/useCoverStore';

const scenes = require.context('../scenes', false, /\.tsx$/);
const name = new URLSearchParams(window.location.search).get('scene');
const { default: Scene } = scenes<{ default: ComponentType }>(`./${name}.tsx`);

const Stack = createNativeStackNavigator();

/** One scene of `e2e/scenes`, with all that the application puts around its screens. `?scene=` names the file. */
export function Stage() {
  const { theme } = useTheme();
  const contentStyle = { backgroundColor: theme['background/bgSecondary'] };
  return (
    <GestureHandlerRootView>
      <QueryClientProvider client={queryClient}>
        <InsetsProvider>
          <GlobalStylesProvider>
            <NavigationContainer ref={navigationRef} documentTitle={{ enabled: false }}>
              <BottomSheetModalProvider>
                <Reach height={PLAYERS}>
                  <Stack.Navigator screenOptions={{ headerShown: false, contentStyle }}>
                    <Stack.Screen name="scene" component={Scene} />
                  </Stack.Navigator>
                </Reach>
              </BottomSheetModalProvider>
            </NavigationContainer>
          </GlobalStylesProvider>
        </InsetsProvider>
      </QueryClientProvider>
    </GestureHandlerRootView>
  );
}
