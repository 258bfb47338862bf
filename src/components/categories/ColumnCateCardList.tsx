import type { Ref } from 'react';
import type { FlatList, StyleProp, ViewStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';
import type { AnimatedStyle, FlatListPropsWithLayout } from 'react-native-reanimated';
import Animated from 'react-native-reanimated';
import type { CategoryInfo } from '@/api/records/category';
import { MiniPlayerSpacer } from '@/components/containers/MiniPlayerSpacer';
import { DirectRoutes } from '@/navigation/routes';
import { useStackNavigation } from '@/navigation/useStackNavigation';
import { renderScrollComponent } from '@/platform/scroll';
import { useIsWide } from '@/stores/useDeviceStyleStore';
import { CateCard } from './CateCard';

interface ColumnCateCardListProps
  extends Omit<FlatListPropsWithLayout<CategoryInfo>, 'data' | 'renderItem' | 'numColumns' | 'style'> {
  cateCardList?: CategoryInfo[];
  /** The style of the list's content. */
  style?: StyleProp<ViewStyle>;
  /** The style of the box around every card. */
  styleList?: StyleProp<AnimatedStyle<StyleProp<ViewStyle>>>;
  flatlistRef?: Ref<FlatList<CategoryInfo>>;
}

const Gap = () => <View style={styles.gap} />;

/** Categories in 2 columns, or 4 on a wide screen. */
export function ColumnCateCardList({
  cateCardList = [],
  style,
  styleList,
  flatlistRef,
  ...rest
}: ColumnCateCardListProps) {
  const { navigation } = useStackNavigation();
  const columns = useIsWide() ? 4 : 2;
  return (
    <Animated.FlatList
      renderScrollComponent={renderScrollComponent}
      ListFooterComponent={MiniPlayerSpacer}
      windowSize={7}
      showsVerticalScrollIndicator={false}
      {...rest}
      // A list can't change the number of its columns: it is replaced.
      key={columns}
      ref={flatlistRef}
      data={cateCardList}
      numColumns={columns}
      columnWrapperStyle={styles.row}
      contentContainerStyle={style}
      keyExtractor={({ idx }) => `${idx}`}
      renderItem={({ item }) => (
        <Animated.View style={styleList}>
          <CateCard
            section="column"
            isTag
            name={item.name}
            imageUrl={item.imageUrl}
            viewer={item.totalViewer}
            categoryTagList={item.categoryTagList}
            onPress={() => navigation.navigate(DirectRoutes.CATEGORY_DETAIL, { item })}
          />
        </Animated.View>
      )}
      ItemSeparatorComponent={Gap}
    />
  );
}

const styles = StyleSheet.create({
  row: { gap: 8, paddingHorizontal: 12 },
  gap: { height: 20 },
});
