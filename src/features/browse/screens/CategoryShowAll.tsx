import { useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import type { FlatList } from 'react-native';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import type { CategoryInfo } from '@/api/records/category';
import { toEmptyText } from '@/api/toEmptyText';
import { ColumnCateCardList } from '@/components/categories/ColumnCateCardList';
import { BasicContainer } from '@/components/containers/BasicContainer';
import { FirstAnswers } from '@/components/containers/FirstAnswers';
import { MiniPlayerSpacer } from '@/components/containers/MiniPlayerSpacer';
import { NoResult } from '@/components/empty/NoResult';
import { NavigationBarInput } from '@/components/headers/NavigationBarInput';
import { TitleSection } from '@/components/headers/TitleSection';
import { Loading } from '@/design/Loading';
import { ButtonTopDown } from '@/design/buttons/ButtonTopDown';
import { useTopDown } from '@/hooks/lists/useTopDown';
import type { RootParams } from '@/navigation/params';
import { useStackNavigation } from '@/navigation/useStackNavigation';
import { useInsets, useIsWide } from '@/stores/useDeviceStyleStore';
import { findTagged } from '../hooks/findTagged';
import { findCategories } from '../hooks/foundCards';
import { useSearchAllCategoryQuery } from '../hooks/searchQueries';
import { useOpeningKey } from '../hooks/useOpeningKey';

interface FoundListProps {
  query: ReturnType<typeof useSearchAllCategoryQuery>;
  found: CategoryInfo[];
}

/** What one word finds, and the button that leads back to its top. */
function FoundList({ query, found }: FoundListProps) {
  const { t } = useTranslation();
  const { bottom } = useInsets();
  const list = useRef<FlatList<CategoryInfo>>(null);
  const { animatedTopDownStyle, viewConfig, onViewableItemsChanged } = useTopDown({
    itemVisible: useIsWide() ? 24 : 12,
  });
  return (
    <View style={styles.area}>
      <ColumnCateCardList
        flatlistRef={list}
        cateCardList={found}
        ListHeaderComponent={
          <TitleSection margin title={t('home.cateFullResult')} showButton={false} style={styles.title} />
        }
        ListEmptyComponent={
          query.isLoading ? null : <NoResult labelNoResult={toEmptyText(query, t('home.noResultSearchContent'))} />
        }
        viewabilityConfig={viewConfig}
        onViewableItemsChanged={onViewableItemsChanged}
        style={styles.cards}
      />
      <FirstAnswers queries={[query]} cover={<Loading />} />
      <Animated.View style={[animatedTopDownStyle, { marginBottom: bottom + 12 }]}>
        <ButtonTopDown onPress={() => list.current?.scrollToOffset({ offset: 0, animated: true })} />
        <MiniPlayerSpacer />
      </Animated.View>
    </View>
  );
}

function FoundCategories({ inputValue, filterByTag = false }: RootParams['category-show-all']) {
  const query = useSearchAllCategoryQuery();
  const all = query.data?.categoryList ?? [];
  // A word that is typed here is looked for in names, even if the screen was opened for a tag.
  const [word, setWord] = useState<string>();
  const isTag = filterByTag && word === undefined;

  return (
    <>
      <NavigationBarInput inputValueParam={inputValue} onSubmitInput={setWord} />
      <FoundList
        // A new list for each word, so that it begins at its top, without the button that leads there.
        key={word}
        query={query}
        found={isTag ? findTagged(all, inputValue) : findCategories(all, word ?? inputValue)}
      />
    </>
  );
}

/** All categories whose name holds a word, or which carry a tag. */
export function CategoryShowAll() {
  const { params } = useStackNavigation<'category-show-all'>().route;
  return (
    <BasicContainer bottomInset={false}>
      <FoundCategories key={useOpeningKey(params)} {...params} />
    </BasicContainer>
  );
}

const styles = StyleSheet.create({
  area: { flex: 1 },
  title: { marginBottom: 12 },
  cards: { paddingTop: 8, paddingBottom: 60 },
});
