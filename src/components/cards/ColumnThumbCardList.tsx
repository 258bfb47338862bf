import type { ComponentProps, Ref } from 'react';
import { memo } from 'react';
import type { ListRenderItemInfo, StyleProp, ViewStyle } from 'react-native';
import { FlatList, StyleSheet, View } from 'react-native';
import type { AnimatedStyle, FlatListPropsWithLayout } from 'react-native-reanimated';
import Animated from 'react-native-reanimated';
import type { ThumbCardItem } from '@/api/records/browse';
import { MiniPlayerSpacer } from '@/components/containers/MiniPlayerSpacer';
import { CollapsibleList } from '@/components/tabs/CollapsibleList';
import { costlyRows, renderScrollComponent, useIsReadable } from '@/platform/scroll';
import { useIsWide } from '@/stores/useDeviceStyleStore';
import { ColumThumbCard } from './ColumThumbCard';
import { ColumnCardSketch } from './ColumnCardSketch';
import type { ThumbCardListProps } from './thumbCardList';
import { getItemKey, getShownItems, splitCardProps, toCardProps } from './thumbCardList';

interface ColumnThumbCardListProps
  extends ThumbCardListProps,
    Omit<FlatListPropsWithLayout<ThumbCardItem>, 'data' | 'renderItem' | 'numColumns' | 'refreshing'> {
  ref?: Ref<FlatList<ThumbCardItem>>;
  /** For the box around every card. */
  itemContainerStyle?: StyleProp<ViewStyle>;
  animatedContentStyle?: StyleProp<AnimatedStyle<StyleProp<ViewStyle>>>;
  isKeepWidth?: boolean;
  isHiddenCategoryTag?: boolean;
  /** The list is the page of a `CollapsibleTabView`, under its tab of this index. */
  useHFlatlist?: boolean;
  indexHFlatlist?: number;
}

const AnimatedFlatList = Animated.createAnimatedComponent(FlatList<ThumbCardItem>);

interface RowProps
  extends ComponentProps<typeof ColumThumbCard>,
    Pick<ColumnThumbCardListProps, 'itemContainerStyle' | 'animatedContentStyle'> {}

/** Memoised, since React Native's list renders all its rows again whenever it adds a few. */
const CardRow = memo(function CardRow({ itemContainerStyle, animatedContentStyle, ...card }: RowProps) {
  const isReadable = useIsReadable();
  const hasSketch = !card.isBlock && card.infoType !== 'search';
  const content = hasSketch && !isReadable ? <ColumnCardSketch {...card} /> : <ColumThumbCard {...card} />;
  // An animated view is costly to build, so rows that don't move get a plain one.
  if (!animatedContentStyle) return <View style={itemContainerStyle}>{content}</View>;
  return <Animated.View style={[itemContainerStyle, animatedContentStyle]}>{content}</Animated.View>;
});

/** Memoised for the same reason as the rows. */
const Gap = memo(function Gap() {
  return <View style={styles.gap} />;
});

/** Cards beneath each other, in two columns on a wide screen. */
export const ColumnThumbCardList = memo(function ColumnThumbCardList(props: ColumnThumbCardListProps) {
  const isWide = useIsWide();
  const [sharedProps, listProps] = splitCardProps(props);
  const {
    thumbCardList,
    maxItemLength,
    notInterestedChannels,
    keyUniquePreview,
    itemContainerStyle,
    animatedContentStyle,
    isKeepWidth,
    isHiddenCategoryTag,
    useHFlatlist = false,
    indexHFlatlist = 0,
    ...rest
  } = listProps;
  // A list can't change the number of its columns: it is replaced.
  const list = isWide ? 'unique1' : 'unique2';
  const settings = {
    data: getShownItems(thumbCardList, maxItemLength).filter((item) => item !== undefined),
    numColumns: isWide ? 2 : 1,
    columnWrapperStyle: isWide && styles.row,
    keyExtractor: (item: ThumbCardItem, position: number) => getItemKey(`${list}-`, item, position),
    renderItem: ({ item, index }: ListRenderItemInfo<ThumbCardItem>) => (
      <CardRow
        {...sharedProps}
        {...toCardProps(item, index, props)}
        isKeepWidth={isKeepWidth}
        isHiddenCategoryTag={isHiddenCategoryTag}
        itemContainerStyle={itemContainerStyle}
        animatedContentStyle={animatedContentStyle}
      />
    ),
    ItemSeparatorComponent: Gap,
    ListFooterComponent: MiniPlayerSpacer,
    renderScrollComponent,
    showsVerticalScrollIndicator: false,
    removeClippedSubviews: true,
    initialNumToRender: 4,
    ...costlyRows,
    style: styles.list,
    ...rest,
  };
  return useHFlatlist ? (
    <CollapsibleList key={list} index={indexHFlatlist} {...settings} />
  ) : (
    <AnimatedFlatList key={list} {...settings} />
  );
});

const styles = StyleSheet.create({
  list: { flexGrow: 1 },
  row: { gap: 8 },
  gap: { height: 28 },
});
