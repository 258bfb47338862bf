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
  const isInView = useSharedValue(true);
  const playCarousel = useDerivedValue(() => isShown && isInView.value);
  const later = useLater();

  const onScrollHome = useCallback(
    ({ contentOffset }: Pick<NativeScrollEvent, 'contentOffset'>) =>
      later(() => {
        const height = heightCarousel.value;
        isInView.value = !height || contentOffset.y + TITLE_BAR_HEIGHT < height;
      }, SCROLL_PAUSE),
    [later, heightCarousel, isInView],
  );

  return { heightCarousel, playCarousel, onScrollHome };
}
