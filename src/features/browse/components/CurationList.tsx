import { useIsFocused } from '@react-navigation/native';
import type { ComponentProps } from 'react';
import { useCallback, useRef } from 'react';
import type { FlatList } from 'react-native';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedScrollHandler } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import type { ThumbCardItem } from '@/api/records/browse';
import { ColumnThumbCardList } from '@/components/cards/ColumnThumbCardList';
import { ButtonTopDown } from '@/design/buttons/ButtonTopDown';
import { useTopDown } from '@/hooks/lists/useTopDown';
import { useVideoPreview } from '@/hooks/lists/useVideoPreview';
import { useChannelStore } from '@/stores/useChannelStore';
import { useInsets, useIsWide } from '@/stores/useDeviceStyleStore';
import { useCardPresses } from '../hooks/useCardPresses';

const MAX_CARDS = 10;

const KEY = 'LIST_CURATION';

interface CurationListProps {
  thumbCardList: ThumbCardItem[];
  /** What the buttons of the cards' menu do. Without it the cards have none. */
  menu?: Pick<ComponentProps<typeof ColumnThumbCardList>, 'onMorePress' | 'onUndoPress' | 'onSettingPress'>;
}

/** The streams and videos of a section of the Home tab. The first wholly visible card plays a preview. */
export function CurationList({ thumbCardList, menu }: CurationListProps) {
  const list = useRef<FlatList<ThumbCardItem>>(null);
  const { bottom } = useInsets();
  const notInterestedChannels = useChannelStore((state) => state.notInterestedChannels);
  const { itemPlay, isOnScroll, onViewableChanged, onScrollList, onDragScrollList, onEndDragScrollList } =
    useVideoPreview({ keyUniquePreview: KEY, isEnable: useIsFocused() });
  const { animatedTopDownStyle, viewConfig, onViewableItemsChanged } = useTopDown({
    itemVisible: useIsWide() ? 10 : 5,
    onViewableChanged,
  });
  const scrollToTop = useCallback(() => list.current?.scrollToOffset({ offset: 0, animated: true }), []);
  return (
    <View style={styles.area}>
      <ColumnThumbCardList
        {...useCardPresses()}
        {...menu}
        ref={list}
        thumbCardList={thumbCardList}
        maxItemLength={MAX_CARDS}
        numberOfLinesTitle={2}
        notInterestedChannels={notInterestedChannels}
        keyUniquePreview={KEY}
        itemPlay={itemPlay}
        isOnScroll={isOnScroll}
        viewabilityConfig={viewConfig}
        onViewableItemsChanged={onViewableItemsChanged}
        onScroll={useAnimatedScrollHandler(() => scheduleOnRN(onScrollList))}
        scrollEventThrottle={16}
        onScrollBeginDrag={onDragScrollList}
        onScrollEndDrag={onEndDragScrollList}
        contentContainerStyle={styles.cards}
      />
      <Animated.View style={[animatedTopDownStyle, { marginBottom: bottom }]}>
        <ButtonTopDown onPress={scrollToTop} />
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  area: { flex: 1 },
  cards: { paddingTop: 16, paddingHorizontal: 12, paddingBottom: 60 },
});
