import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ThumbCardItem } from '@/api/records/browse';
import { SwipeThumbCardList } from '@/components/cards/SwipeThumbCardList';
import { NoResult } from '@/components/empty/NoResult';
import { TitleSection } from '@/components/headers/TitleSection';
import { useCardPresses } from '../../hooks/useCardPresses';

const MAX_CARDS = 7;

interface FoundCardsProps extends Pick<ComponentProps<typeof SwipeThumbCardList>, 'onTagPress' | 'onLanguageTagPress'> {
  title: string;
  thumbCardList: ThumbCardItem[];
  emptyText: string;
  /** There are more than these. */
  hasMore: boolean;
  onPressSeeAll: () => void;
}

/** The first streams or videos that a search has found. */
export function FoundCards({ title, thumbCardList, emptyText, hasMore, onPressSeeAll, ...tags }: FoundCardsProps) {
  const { onTagPress: _, onLanguageTagPress: __, ...presses } = useCardPresses();
  return (
    <View role="region" aria-label={title} style={styles.section}>
      <TitleSection margin title={title} showButton={hasMore} onPressSeeAll={onPressSeeAll} />
      {thumbCardList.length > 0 ? (
        <SwipeThumbCardList
          {...presses}
          {...tags}
          infoType="search"
          thumbCardList={thumbCardList}
          maxItemLength={MAX_CARDS}
          numberOfLinesTitle={2}
          initialNumToRender={3}
          contentContainerStyle={styles.cards}
        />
      ) : (
        <NoResult labelNoResult={emptyText} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: 12 },
  cards: { paddingHorizontal: 12 },
});
