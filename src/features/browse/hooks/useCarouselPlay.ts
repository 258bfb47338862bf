import { useCallback, useEffect, useRef } from 'react';
import type { NativeScrollEvent } from 'react-native';
import { useDerivedValue, useSharedValue } from 'react-native-reanimated';
import { TITLE_BAR_HEIGHT } from '../headerSizes';

/** How long the page must have been still, in milliseconds. */
const SCROLL_PAUSE = 300;

/** Lets the carousel play its previews while it can be seen; `isShown` tells whether its page can. */
export function useCarouselPlay(isShown: boolean) {
  /** 0 until it is measured. */
  const heightCarousel = useSharedValue(0);
  const isInView = useSharedValue(true);
  const playCarousel = useDerivedValue(() => isShown && isInView.value);

  const pause = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(pause.current), []);

  const onScrollHome = useCallback(
    ({ contentOffset }: Pick<NativeScrollEvent, 'contentOffset'>) => {
      clearTimeout(pause.current);
      pause.current = setTimeout(() => {
        const height = heightCarousel.value;
        isInView.value = !height || contentOffset.y + TITLE_BAR_HEIGHT < height;
      }, SCROLL_PAUSE);
    },
    [heightCarousel, isInView],
  );

  return { heightCarousel, playCarousel, onScrollHome };
}
