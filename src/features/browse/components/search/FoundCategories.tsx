import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import type { CategoryInfo } from '@/api/records/category';
import { SwipeCateCardList } from '@/components/categories/SwipeCateCardList';
import { TitleSection } from '@/components/headers/TitleSection';

const MAX_CATEGORIES = 10;

interface FoundCategoriesProps {
  /** All categories that fit the searched word. */
  categories: CategoryInfo[];
  onPressSeeAll: () => void;
}

/** The first categories that a search has found. */
export function FoundCategories({ categories, onPressSeeAll }: FoundCategoriesProps) {
  const { t } = useTranslation();
  const title = t('home.categories');
  return (
    <View role="region" aria-label={title} style={styles.section}>
      <TitleSection
        margin
        title={title}
        showButton={categories.length > MAX_CATEGORIES}
        onPressSeeAll={onPressSeeAll}
      />
      <SwipeCateCardList
        isTag
        size="lg"
        cateCardList={categories}
        maxItemLength={MAX_CATEGORIES}
        contentContainerStyle={styles.cards}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: 12 },
  cards: { paddingHorizontal: 12 },
});
