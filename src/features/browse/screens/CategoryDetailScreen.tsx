import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useGetCategoryDetail, useGetCategoryTopRecommendQuery } from '@/api/queries/categories';
import { useGetNotInterestedChannelList } from '@/api/queries/ownChannels';
import { useBottomSheetThumbCard } from '@/components/cards/menu/useBottomSheetThumbCard';
import { BasicContainer } from '@/components/containers/BasicContainer';
import { FirstAnswers } from '@/components/containers/FirstAnswers';
import { usePullToRefresh } from '@/components/lists/usePullToRefresh';
import { Loading } from '@/design/Loading';
import { useTheme } from '@/design/useTheme';
import { useMeasuredHeight } from '@/hooks/useMeasuredHeight';
import { useStackNavigation } from '@/navigation/useStackNavigation';
import { IsIos } from '@/platform/system';
import { useIsSignedIn } from '@/stores/useUserStore';
import { CategoryCard, FeaturedCards } from '../components/category/CategoryHead';
import { ScreenHeader } from '../components/ScreenHeader';
import { useCategoryDetail } from '../hooks/useCategoryDetail';

/** How much of the category's card must have scrolled away before the title bar names the category. */
const NAME_SHARE = 1 / 5;

/** How much of the recommended streams has to be gone before the lists below play previews. */
const PREVIEW_SHARE = 1 / 3;

function Category({ idx }: { idx: number }) {
  const { theme } = useTheme();
  const isFocused = useIsFocused();
  const detail = useGetCategoryDetail(idx, isFocused);
  const featured = useGetCategoryTopRecommendQuery(idx, isFocused);
  const notInterested = useGetNotInterestedChannelList({ limit: 100, page: 1, enabled: useIsSignedIn() });
  const category = detail.data?.categoryInfo;
  const cards = featured.data?.contentList ?? [];

  const { refreshing, refreshControl } = usePullToRefresh();
  const { onMorePress, onUndoPress, onSettingPress, ...menu } = useBottomSheetThumbCard();

  const [cardHeight, measureCard] = useMeasuredHeight();
  const [previewStart, setPreviewStart] = useState(0);
  const [isNamed, setIsNamed] = useState(false);
  const [isPreviewing, setIsPreviewing] = useState(false);

  const { renderTabContent } = useCategoryDetail({
    idx,
    enablePreview: isFocused && isPreviewing,
    onScrollList(position) {
      setIsNamed(position > cardHeight * NAME_SHARE);
      setIsPreviewing(position > previewStart);
    },
    refreshing,
    refreshControl,
    listHeaderComponent: (
      <>
        {category && <CategoryCard category={category} onLayout={measureCard} />}
        <FeaturedCards
          cards={cards}
          notInterestedChannels={notInterested.data?.pages.flatMap((page) =>
            page.getRecommendBanChannelList.map(({ channelId }) => channelId),
          )}
          refreshing={refreshing}
          onMorePress={onMorePress}
          onUndoPress={onUndoPress}
          onSettingPress={onSettingPress}
          onLayout={({ nativeEvent: { layout } }) => setPreviewStart(layout.y + layout.height * PREVIEW_SHARE)}
        />
      </>
    ),
  });

  return (
    <>
      <ScreenHeader title={isNamed ? category?.name : undefined} />
      <View style={styles.page}>
        {renderTabContent()}
        <FirstAnswers
          isWhole
          queries={[detail, featured, notInterested]}
          cover={<Loading style={[styles.loading, { backgroundColor: theme['background/bgSecondary'] }]} />}
        />
      </View>
      {menu.renderBottomSheetThumbCard()}
      {menu.renderBottomSheetVideoReport()}
    </>
  );
}

/** A category's own page: what it is, recommended streams, and all its streams, videos and clips. */
export function CategoryDetailScreen() {
  const { idx } = useStackNavigation<'category-detail'>().route.params.item;
  return (
    <BasicContainer bottomInset={!IsIos}>
      <Category key={idx} idx={idx} />
    </BasicContainer>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  /** The loading sign stands a little above the middle. */
  loading: { paddingBottom: 104 },
});
