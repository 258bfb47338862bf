import { useState } from 'react';
import { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import type { ViewableItems } from './viewability';
import { viewConfig } from './viewability';

const FADE = { duration: 150 };

interface TopDown {
  /** How many items the list must have been scrolled past. */
  itemVisible: number;
  onViewableChanged?: (items: ViewableItems) => void;
}

/** Shows the button that leads back to the top of a long list. Lists keep the callback that they start with. */
export function useTopDown({ itemVisible, onViewableChanged }: TopDown) {
  const opacity = useSharedValue(0);

  const [onViewableItemsChanged] = useState(() => ({ viewableItems }: ViewableItems) => {
    const last = viewableItems.at(-1)?.index;
    if (last != null) {
      if (last + 1 >= itemVisible) opacity.value = withTiming(1, FADE);
      else if (opacity.value === 1) opacity.value = withTiming(0, FADE);
    }
    onViewableChanged?.({ viewableItems });
  });

  const animatedTopDownStyle = useAnimatedStyle(() => ({
    position: 'absolute',
    right: 10,
    bottom: 10,
    opacity: opacity.value,
    zIndex: Math.ceil(opacity.value),
    pointerEvents: opacity.value === 0 ? 'none' : 'auto',
  }));

  return { animatedTopDownStyle, viewConfig, onViewableItemsChanged };
}
