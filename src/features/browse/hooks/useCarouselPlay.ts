import { useCallback } from 'react';
import type { NativeScrollEvent } from 'react-native';
import { useDerivedValue, useSharedValue } from 'react-native-reanimated';
import { useLater } from '@/hooks/useLater';
import { TITLE_BAR_HEIGHT } from '../components/headerSizes';

/** How long the page must have been still, in milliseconds. */
const SCROLL_PAUSE = 300;

/** Lets the carousel play its previews while it can be seen; `isShown` tells whether its page can. */
export function useCarouselPlay(isShown: boolean) {
  /** 0 until it is measured. */
  const heightCarousel = useSharedValue(0);
  const offset = useSharedValue(0);
  const playCarousel = useDerivedValue(() => {
    const height = heightCarousel.value;
    return isShown && (!height || offset.value + TITLE_BAR_HEIGHT < height);
  });
  const later = useLater();

  const onScrollHome = useCallback(
    ({ contentOffset }: Pick<NativeScrollEvent, 'contentOffset'>) =>
      later(() => {
        offset.value = contentOffset.y;
      }, SCROLL_PAUSE),
    [later, offset],
  );

  return { heightCarousel, playCarousel, onScrollHome };
}
