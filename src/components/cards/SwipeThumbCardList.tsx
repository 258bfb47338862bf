import type { FlatListProps } from 'react-native';
import { StyleSheet, View } from 'react-native';
import type { ThumbCardItem } from '@/api/records/browse';
import { HorizontalList } from '@/platform/scroll';
import { SwipeThumbCard } from './SwipeThumbCard';
import type { ThumbCardListProps } from './thumbCardList';
import { getItemKey, getShownItems, splitCardProps, toCardProps } from './thumbCardList';

interface SwipeThumbCardListProps
  extends ThumbCardListProps,
    Omit<
      FlatListProps<ThumbCardItem | undefined>,
      'data' | 'renderItem' | 'horizontal' | 'refreshing' | 'renderScrollComponent'
    > {}

const Gap = () => <View style={styles.gap} />;

/** A row of cards to pull through. */
export function SwipeThumbCardList(props: SwipeThumbCardListProps) {
  const [sharedProps, listProps] = splitCardProps(props);
  const { thumbCardList, maxItemLength, notInterestedChannels, keyUniquePreview, ...rest } = listProps;
  return (
    <HorizontalList
      data={getShownItems(thumbCardList, maxItemLength)}
      keyExtractor={(item, position) => getItemKey(item?.idx ? '' : 'unique-', item, position)}
      renderItem={({ item, index }) =>
        item ? <SwipeThumbCard {...sharedProps} {...toCardProps(item, index, props)} /> : null
      }
      ItemSeparatorComponent={Gap}
      showsHorizontalScrollIndicator={false}
      {...rest}
    />
  );
}

const styles = StyleSheet.create({
  gap: { width: 8 },
});
