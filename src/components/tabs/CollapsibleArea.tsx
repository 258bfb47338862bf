import type { ReactNode } from 'react';
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { useCollapsibleTabs } from './collapsibleHeader';

interface CollapsibleAreaProps {
  /** The position of the tab under which the area stands. */
  index: number;
  /** Takes the header's place too, for as long as it needs the room. */
  isFull?: boolean;
  children: ReactNode;
}

/** A tab of `CollapsibleTabView` that is no list: it fills all that the header leaves, and grows as that goes away. */
export function CollapsibleArea({ index, isFull = false, children }: CollapsibleAreaProps) {
  const { height, way, scrollPosition, addList } = useCollapsibleTabs();
  const [start] = useState(() => Math.min(scrollPosition.value, way));
  const position = useSharedValue(start);
  useEffect(
    () =>
      addList(index, {
        position,
        scrollTo(offset) {
          const next = Math.min(offset, way);
          position.value = next;
          scrollPosition.value = next;
        },
      }),
    [addList, index, position, scrollPosition, way],
  );
  useEffect(() => {
    if (!isFull) return;
    const before = position.value;
    scrollPosition.value = withTiming(way);
    return () => {
      scrollPosition.value = withTiming(Math.min(before, way));
    };
  }, [isFull, position, scrollPosition, way]);
  const place = useAnimatedStyle(() => ({ paddingTop: height - Math.min(scrollPosition.value, way) }));
  return <Animated.View style={[styles.area, place]}>{children}</Animated.View>;
}

const styles = StyleSheet.create({ area: { flex: 1 } });
