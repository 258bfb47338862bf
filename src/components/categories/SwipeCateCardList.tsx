import type { FlatListProps } from 'react-native';
import { StyleSheet, View } from 'react-native';
import type { CategoryInfo } from '@/api/records/category';
import { DirectRoutes } from '@/navigation/routes';
import { useStackNavigation } from '@/navigation/useStackNavigation';
import { HorizontalList } from '@/platform/scroll';
import { CateCard } from './CateCard';
import type { CateCardSize } from './cateSizes';

interface SwipeCateCardListProps
  extends Omit<FlatListProps<CategoryInfo>, 'data' | 'renderItem' | 'horizontal' | 'renderScrollComponent'> {
  cateCardList?: CategoryInfo[];
  size?: CateCardSize;
  /** Shows only the first ones; 0 sets no limit. */
  maxItemLength?: number;
  isTag?: boolean;
}

const Gap = () => <View style={styles.gap} />;

/** A row of categories to pull through. */
export function SwipeCateCardList({
  cateCardList = [],
  size = 'md',
  maxItemLength = 0,
  isTag,
  ...rest
}: SwipeCateCardListProps) {
  const { navigation } = useStackNavigation();
  return (
    <HorizontalList
      data={maxItemLength ? cateCardList.slice(0, maxItemLength) : cateCardList}
      keyExtractor={({ idx }, position) => (idx ? `${idx}` : `unique-${position}`)}
      renderItem={({ item }) => (
        <CateCard
          size={size}
          isTag={isTag}
          name={item.name}
          imageUrl={item.imgUrl ?? item.imageUrl}
          viewer={item.totalViewer}
          categoryTagList={item.categoryTagList}
          onPress={() => navigation.navigate(DirectRoutes.CATEGORY_DETAIL, { item })}
        />
      )}
      ItemSeparatorComponent={Gap}
      showsHorizontalScrollIndicator={false}
      {...rest}
    />
  );
}

const styles = StyleSheet.create({
  gap: { width: 8 },
});
