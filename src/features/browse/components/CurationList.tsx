import { useIsFocused } from '@react-navigation/native';
import type { ComponentProps } from 'react';
import { useCallback, useRef } from 'react';
import type { FlatList } from 'react-native';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import type { ThumbCardItem } from '@/api/records/browse';
import { ColumnThumbCardList } from '@/components/cards/ColumnThumbCardList';
import { MiniPlayerSpacer } from '@/components/containers/MiniPlayerSpacer';
import { ButtonTopDown } from '@/design/buttons/ButtonTopDown';
import { useChannelStore } from '@/stores/useChannelStore';
import { useInsets } from '@/stores/useDeviceStyleStore';
import { useCardPresses } from '../hooks/useCardPresses';
import { useListMovement } from '../hooks/useListMovement';

const MAX_CARDS = 10;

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
  const { listProps, animatedTopDownStyle } = useListMovement({
    keyUniquePreview: 'LIST_CURATION',
    isShown: useIsFocused(),
  });
  const scrollToTop = useCallback(() => list.current?.scrollToOffset({ offset: 0, animated: true }), []);
  return (
    <View style={styles.area}>
      <ColumnThumbCardList
        {...useCardPresses()}
        {...menu}
        {...listProps}
        ref={list}
        thumbCardList={thumbCardList}
        maxItemLength={MAX_CARDS}
        numberOfLinesTitle={2}
        notInterestedChannels={notInterestedChannels}
        contentContainerStyle={styles.cards}
      />
      <Animated.View style={[animatedTopDownStyle, { marginBottom: bottom }]}>
        <ButtonTopDown onPress={scrollToTop} />
        <MiniPlayerSpacer />
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  area: { flex: 1 },
  cards: { paddingTop: 16, paddingHorizontal: 12, paddingBottom: 60 },
});
