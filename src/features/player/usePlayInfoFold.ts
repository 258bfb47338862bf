import { useEffect, useEffectEvent, useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { FADE_TIME } from './limits';
import type { FloatingView } from './state/createFloatingView';

const fold = { duration: FADE_TIME, easing: Easing.bezier(0.4, 0, 0.2, 1) };

/** The play information under the picture opens and closes with the controls over it. */
export function usePlayInfoFold({ useMedia }: FloatingView, screenActive: boolean) {
  const [playInfoHeight, setPlayInfoHeight] = useState(0);
  const openness = useSharedValue(0);
  const isFullScreen = useMedia((state) => state.isFullScreen);
  const isScreenLock = useMedia((state) => state.isScreenLock);
  const isPipMode = useMedia((state) => state.isPipMode);

  const follow = useEffectEvent((isOpen: boolean) => {
    if (!isScreenLock && !isFullScreen) openness.value = withTiming(isOpen ? 1 : 0, fold);
  });
  useEffect(() => follow(screenActive), [screenActive]);

  useEffect(() => {
    openness.value = 0;
  }, [isFullScreen, isScreenLock, isPipMode, openness]);

  const playInfoStyle = useAnimatedStyle(() => ({
    height: openness.value * playInfoHeight,
    opacity: openness.value,
  }));

  return {
    openness,
    playInfoStyle,
    onGetPlayInfoHeightLayout: ({ nativeEvent }: LayoutChangeEvent) => setPlayInfoHeight(nativeEvent.layout.height),
    handlePlayInfoClose() {
      openness.value = 0;
    },
  };
}
