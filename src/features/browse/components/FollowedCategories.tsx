import type { UseQueryResult } from '@tanstack/react-query';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import type { CategoryListPage } from '@/api/records/browse';
import { toEmptyText } from '@/api/toEmptyText';
import { SwipeCateCardList } from '@/components/categories/SwipeCateCardList';
import { NoResult } from '@/components/empty/NoResult';
import { TitleSection } from '@/components/headers/TitleSection';
import { DirectRoutes } from '@/navigation/routes';
import { useStackNavigation } from '@/navigation/useStackNavigation';

/** A row with the first categories that the member follows. */
export function FollowedCategories({ query }: { query: UseQueryResult<CategoryListPage> }) {
  const { t } = useTranslation();
  const { navigation } = useStackNavigation();
  const { data: page } = query;
  return (
    <View role="region" aria-label={t('home.categories')} style={styles.section}>
      <TitleSection
        margin
        title={t('home.categories')}
        showButton={page?.isNext ?? false}
        onPressSeeAll={() => navigation.navigate(DirectRoutes.CATEGORY_LIST, { header: t('home.followingCategory') })}
      />
      {page?.categoryList?.length ? (
        <SwipeCateCardList size="lg" cateCardList={page.categoryList} contentContainerStyle={styles.cards} />
      ) : (
        <NoResult labelNoResult={toEmptyText(query, t('home.noResultFollowCategory'))} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: 12 },
  cards: { paddingHorizontal: 12 },
});
