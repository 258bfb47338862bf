import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Category } from '@/api/endpoints/Category';
import type { CategoryInfo } from '@/api/records/category';
import { CateInfoCard } from '@/components/categories/CateInfoCard';
import { ColumnCateCardList } from '@/components/categories/ColumnCateCardList';
import { SwipeCateCardList } from '@/components/categories/SwipeCateCardList';

export default function Categories() {
  const [categories, setCategories] = useState<CategoryInfo[]>([]);
  useEffect(() => {
    void Category.getAllCategory({ limit: 30, page: 1 }).then(({ categoryList }) => setCategories(categoryList));
  }, []);
  const [first] = categories;
  return (
    <ColumnCateCardList
      cateCardList={categories}
      ListHeaderComponent={
        <View style={styles.header}>
          <CateInfoCard
            cateTitle={first?.name}
            cateCardUri={first?.imageUrl}
            cateInfoCardTagList={first?.categoryTagList}
            followers={12_345}
            streaming={1}
            watching={first?.totalViewer}
            isDownloadButton
          />
          <SwipeCateCardList cateCardList={categories} maxItemLength={10} contentContainerStyle={styles.strip} />
        </View>
      }
    />
  );
}

const styles = StyleSheet.create({
  header: { gap: 24, marginBottom: 24 },
  strip: { paddingHorizontal: 12 },
});
