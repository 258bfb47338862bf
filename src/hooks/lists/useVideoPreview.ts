import { useCallback, useEffect } from 'react';
import { useDerivedValue, useSharedValue } from 'react-native-reanimated';
import { useIsWide } from '@/stores/useDeviceStyleStore';
import { useMovementFlag } from './useMovementFlag';
import type { ViewableItems } from './viewability';
import { viewConfig } from './viewability';

/** Coming back to a list, a viewer looks around before a card starts to play. */
const RETURN_DELAY = 500;

interface VideoPreview {
  /** The list's own text: a card's key is its position followed by it. */
  keyUniquePreview: string;
  isEnable?: boolean;
}

/**
 * Chooses the card of a list that plays its preview: the first wholly visible one, and none in a wide window. Cards
 * read the choice and whether the list moves from shared values, so neither draws the list again.
 */
export function useVideoPreview({ keyUniquePreview, isEnable = true }: VideoPreview) {
  const isWide = useIsWide();
  // A list that opens wide has no choice until it is scrolled.
  const chosen = useSharedValue(isWide ? '' : `0${keyUniquePreview}`);
  const isOn = useSharedValue(isEnable);
  const itemPlay = useDerivedValue(() => (isWide || !isOn.value ? 'DISABLE' : chosen.value));

  useEffect(() => {
    if (!isEnable) {
      isOn.value = false;
      return;
    }
    const timer = setTimeout(() => (isOn.value = true), RETURN_DELAY);
    return () => clearTimeout(timer);
  }, [isEnable, isOn]);

  // Goes on choosing while the list is off: after the press that opened another screen it may still roll.
  const onViewableChanged = useCallback(
    ({ viewableItems }: ViewableItems) => {
      chosen.value = `${viewableItems[0]?.index ?? 0}${keyUniquePreview}`;
    },
    [chosen, keyUniquePreview],
  );

  const { flag: isScrolling, raise: startScrolling, lower: endScrolling } = useMovementFlag();
  const { flag: isDragged, raise: onDragScrollList, lower: onEndDragScrollList } = useMovementFlag();
  const isOnScroll = useDerivedValue(() => isScrolling.value || isDragged.value);
  const onScrollList = useCallback(() => {
    startScrolling();
    endScrolling();
  }, [startScrolling, endScrolling]);

  return {
    itemPlay,
    isOnScroll,
    viewConfig,
    onViewableChanged,
    onScrollList,
    onDragScrollList,
    onEndDragScrollList,
  };
}
