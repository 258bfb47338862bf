import type { ReactNode } from 'react';
import { useDeferredValue, useState } from 'react';
import { PixelRatio, StyleSheet, View } from 'react-native';
import type { DerivedValue, SharedValue } from 'react-native-reanimated';
import Animated, {
  useAnimatedScrollHandler,
  useAnimatedStyle,
  useDerivedValue,
  useSharedValue,
} from 'react-native-reanimated';
import { HorizontalScrollView } from '@/platform/scroll';
import { isNearCurrent } from './isNearCurrent';

/** Pages to either side of the first one, at least. Nobody swipes through so many. */
const SIDE = 200;

/**
 * Android cuts the distance between two stops to whole pixels. Pages are whole pixels wide, and this makes up for what
 * rounding may take away: a lost pixel would count once for each page to the side.
 */
const ROUNDING = 1.000001;

const AnimatedScrollView = Animated.createAnimatedComponent(HorizontalScrollView);

interface PageProps {
  index: number;
  count: number;
  pageWidth: number;
  scrollX: SharedValue<number>;
  renderPage: (position: DerivedValue<number>) => ReactNode;
}

/** One page of the endless row. Of the places where it recurs, it stands at the one nearest to the visible part. */
function Page({ index, count, pageWidth, scrollX, renderPage }: PageProps) {
  const place = useDerivedValue(() => index + count * Math.round((scrollX.value / pageWidth - index) / count));
  const position = useDerivedValue(() => place.value - scrollX.value / pageWidth);
  const placeStyle = useAnimatedStyle(() => ({ transform: [{ translateX: (place.value - index) * pageWidth }] }));
  return <Animated.View style={[{ width: pageWidth }, placeStyle]}>{renderPage(position)}</Animated.View>;
}

export interface LoopingRowProps<Item> {
  data: Item[];
  pageWidth: number;
  /** The page at rest when the row is drawn, and when it is drawn anew for another width. */
  startIndex?: number;
  /** The distance between the row's left edge and the page at rest. */
  inset?: number;
  /** `position` is 0 for the page at rest, and 1 or -1 for its neighbours. */
  renderPage: (item: Item, index: number, position: DerivedValue<number>) => ReactNode;
  /** With the page's index, after every movement. */
  onRest?: (index: number) => void;
}

function Pages<Item>({ data, pageWidth, startIndex = 0, inset = 0, renderPage, onRest }: LoopingRowProps<Item>) {
  // With only two pages, each has the other one on both sides. So both are drawn twice.
  const pages = data.length === 2 ? [...data, ...data] : data;
  const count = pages.length;
  const side = count * Math.ceil(SIDE / count) * pageWidth;
  const [start] = useState(side + (startIndex % count) * pageWidth);
  const scrollX = useSharedValue(start);
  // The pages that are visible first are drawn before the others.
  const isComplete = useDeferredValue(true, false);
  const onScroll = useAnimatedScrollHandler(({ contentOffset }) => {
    scrollX.value = contentOffset.x;
  });
  return (
    <AnimatedScrollView
      snapToInterval={pageWidth * ROUNDING}
      disableIntervalMomentum
      decelerationRate="fast"
      scrollEnabled={count > 1}
      showsHorizontalScrollIndicator={false}
      scrollEventThrottle={1}
      contentOffset={{ x: start, y: 0 }}
      onScroll={onScroll}
      onMomentumScrollEnd={({ nativeEvent: { contentOffset } }) =>
        onRest?.(Math.round(contentOffset.x / pageWidth) % data.length)
      }
    >
      <View style={[styles.pages, { width: 2 * side, left: inset }]}>
        {pages.map((item, index) => (
          <Page
            key={index}
            index={index}
            count={count}
            pageWidth={pageWidth}
            scrollX={scrollX}
            renderPage={(position) =>
              (isComplete || isNearCurrent(index, startIndex, count)) && renderPage(item, index % data.length, position)
            }
          />
        ))}
      </View>
    </AnimatedScrollView>
  );
}

/**
 * Pages to pull sideways without an end. It scrolls as every row does, over a very long way, and the pages move along:
 * there are no copies, which would have to take over from each other.
 */
export function LoopingRow<Item>(props: LoopingRowProps<Item>) {
  const pageWidth = PixelRatio.roundToNearestPixel(props.pageWidth);
  return props.data.length > 0 ? (
    <Pages key={`${props.data.length} ${pageWidth}`} {...props} pageWidth={pageWidth} />
  ) : null;
}

const styles = StyleSheet.create({
  pages: { flexDirection: 'row' },
});
