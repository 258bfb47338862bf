import '@/i18n/i18n';
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { useSdkStore } from '@/features/chat/useSdkStore';
import { useScriptUpdateSync } from '@/hooks/scriptUpdate/useScriptUpdateSync';
import { INIT_CALL_PERMISSIONS, usePermissions } from '@/hooks/usePermissions';
import { InsetsProvider } from '@/platform/insets';
import { hideSplash } from '@/platform/splash';
import { ApplicationWindow } from './ApplicationWindow';
import { GlobalStylesProvider } from './GlobalStylesProvider';
import { InitializationProvider } from './InitializationProvider';
import { QueryCacheProvider } from './QueryCacheProvider';
import { useSystemBars } from './useSystemBars';

const SPLASH_TIME = 500;

function useSplash() {
  useEffect(() => {
    const timer = setTimeout(hideSplash, SPLASH_TIME);
    return () => clearTimeout(timer);
  }, []);
}

export function App() {
  const padding = useSystemBars();
  usePermissions(INIT_CALL_PERMISSIONS);
  useSplash();
  useScriptUpdateSync();
  useEffect(() => void useSdkStore.getState().onSdkInit(), []);

  return (
    <GestureHandlerRootView style={[styles.root, padding]}>
      <QueryCacheProvider>
        <InitializationProvider>
          <InsetsProvider>
            <GlobalStylesProvider>
              <ApplicationWindow />
            </GlobalStylesProvider>
          </InsetsProvider>
        </InitializationProvider>
      </QueryCacheProvider>
    </GestureHandlerRootView>
  );
}

const styles = StyleSheet.create({
  root: { flex: 1 },
});
