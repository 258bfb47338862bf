import { useMemo } from 'react';
import { SafeAreaFrameContext, SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { useStore } from 'zustand';
import { appWindow, phone } from '../browser/phone';
import { IsIos } from '../system';
import { useWindowSize } from '../window';
import { toInsets } from './toInsets';
import type { Insets, InsetsProvider as Provider } from './types';

export { useSafeAreaInsets } from 'react-native-safe-area-context';

export const initialInsets: Insets = toInsets(IsIos, appWindow.getState(), phone.getState());

/** Stands in for the library's own provider, which would measure the browser. */
export const InsetsProvider: Provider = ({ children }) => {
  const state = useStore(appWindow);
  const isFloating = useStore(phone, (played) => played.isFloating);
  const hasButtons = useStore(phone, (played) => played.hasButtons);
  const { width, height } = useWindowSize();
  const insets = useMemo(() => toInsets(IsIos, state, { isFloating, hasButtons }), [state, isFloating, hasButtons]);
  const frame = useMemo(() => ({ x: 0, y: 0, width, height }), [width, height]);
  return (
    <SafeAreaFrameContext value={frame}>
      <SafeAreaInsetsContext value={insets}>{children}</SafeAreaInsetsContext>
    </SafeAreaFrameContext>
  );
};
