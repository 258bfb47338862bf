import { useEffect, useEffectEvent, useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { useLiveMediaStore } from '@/stores/useLiveMediaStore';

const fold = { duration: 300, easing: Easing.bezier(0.4, 0, 0.2, 1) };

/** The play information under the picture opens and closes with the controls over it. */
export function usePlayInfoFold(screenActive: boolean) {
  const [playInfoHeight, setPlayInfoHeight] = useState(0);
  const openness = useSharedValue(0);
  const isFullScreen = useLiveMediaStore((state) => state.isFullScreen);
  const isScreenLock = useLiveMediaStore((state) => state.isScreenLock);
  const isPipMode = useLiveMediaStore((state) => state.isPipMode);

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
    playInfoStyle,
    onGetPlayInfoHeightLayout: ({ nativeEvent }: LayoutChangeEvent) => setPlayInfoHeight(nativeEvent.layout.height),
    handlePlayInfoClose() {
      openness.value = 0;
    },
  };
}
