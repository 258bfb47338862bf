import type { ReactNode } from 'react';
import { useLayoutEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { setThemeLayout } from '@/design/theme';
import { useCheckThemeType } from '@/hooks/device/useCheckThemeType';
import { useFoldableState } from '@/hooks/device/useFoldableState';
import { useOrienationScreen } from '@/hooks/device/useOrienationScreen';
import { useScreenModeCheck } from '@/hooks/device/useScreenModeCheck';
import { useSafeAreaInsets } from '@/platform/insets';
import { EVERYTHING, useCover } from '@/stores/useCoverStore';
import { useDeviceStyleStore } from '@/stores/useDeviceStyleStore';
import { useVersionStore } from './checkVersion';

/** Copies the insets to the theme and to the store, where screens read them, before the first frame is drawn. */
function useLiveInsets() {
  const insets = useSafeAreaInsets();
  useLayoutEffect(() => {
    setThemeLayout({ insets });
    useDeviceStyleStore.getState().setInsets(insets);
  }, [insets]);
}

/** Keeps up to date what all screens are laid out by, and covers them when this version may not run any more. */
export function GlobalStylesProvider({ children }: { children: ReactNode }) {
  const isActive = useVersionStore((state) => state.isActive);
  useCover(EVERYTHING, !isActive);
  useLiveInsets();
  useFoldableState();
  useOrienationScreen();
  useCheckThemeType();
  useScreenModeCheck();

  return (
    <>
      {children}
      {!isActive && <View style={styles.closed} />}
    </>
  );
}

const styles = StyleSheet.create({
  // Above the toasts too. A phone takes no number beyond 2147483647: the cover would lie beneath everything.
  closed: { ...StyleSheet.absoluteFill, zIndex: 999999999, backgroundColor: '#0000006a' },
});
