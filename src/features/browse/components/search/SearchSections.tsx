import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, View } from 'react-native';
import { toEmptyText } from '@/api/toEmptyText';
import { MiniPlayerSpacer } from '@/components/containers/MiniPlayerSpacer';
import { NoResult } from '@/components/empty/NoResult';
import { TitleSection } from '@/components/headers/TitleSection';
import { Loading } from '@/design/Loading';
import { Line } from '@/design/rows/Line';
import { useTheme } from '@/design/useTheme';
import { DirectRoutes } from '@/navigation/routes';
import { useStackNavigation } from '@/navigation/useStackNavigation';
import { useCardPresses } from '../../hooks/useCardPresses';
import { useListFilters } from '../../hooks/useListFilters';
import { useSearchResults } from '../../hooks/useSearchResults';
import { FilterRow } from '../FilterRow';
import { FoundCards } from './FoundCards';
import { FoundCategories } from './FoundCategories';
import { FoundChannels } from './FoundChannels';

/** The channels, streams, videos and categories that a word finds. */
export function SearchSections({ searchWord }: { searchWord: string }) {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const { navigation } = useStackNavigation();
  const { onTagPress, onLanguageTagPress } = useCardPresses();
  const { params, buttons, renderSheets } = useListFilters<{ languageCodeList?: string }>({
    queryNames: ['search-stream', 'search-video'],
    start: {},
  });
  const { channels, streams, videos, categories, isLoading, isNothingFound } = useSearchResults({
    searchWord,
    languageCodeList: params.languageCodeList,
  });
  const content = { inputValue: searchWord, isSearchTag: false };

  // If languages are chosen, other languages may have results, so the button to choose them must stay.
  if (isNothingFound && !params.languageCodeList) return <NoResult labelNoResult={t('home.noResultSearchContent')} />;
  return (
    <>
      <ScrollView key={searchWord} showsVerticalScrollIndicator={false} contentContainerStyle={styles.sections}>
        {!isLoading && <TitleSection margin size="md" title={t('home.searchResult')} showButton={false} />}
        {channels.cards.length > 0 && (
          <>
            <FoundChannels
              streamerList={channels.cards}
              hasMore={channels.hasMore}
              onPressSeeAll={() => navigation.navigate(DirectRoutes.CHANNEL_SHOW_ALL, { inputValue: searchWord })}
            />
            <Line type="secondary" />
          </>
        )}
        <TitleSection margin size="md" title={t('home.liveAndVideo')} showButton={false} />
        <FilterRow buttons={buttons} />
        <FoundCards
          title={t('live.header')}
          thumbCardList={streams.cards}
          emptyText={toEmptyText(streams.query, t('home.noResultLiveStreamContent'))}
          hasMore={streams.hasMore}
          onPressSeeAll={() => navigation.navigate(DirectRoutes.LIVE_SHOW_ALL, content)}
          onTagPress={onTagPress}
          onLanguageTagPress={onLanguageTagPress}
        />
        <FoundCards
          title={t('vod.header')}
          thumbCardList={videos.cards}
          emptyText={toEmptyText(videos.query, t('home.noResultVideoContent'))}
          hasMore={videos.hasMore}
          onPressSeeAll={() => navigation.navigate(DirectRoutes.VIDEO_SHOW_ALL, content)}
        />
        {streams.cards.length + videos.cards.length > 0 && <Line type="secondary" />}
        {categories.length > 0 && (
          <FoundCategories
            categories={categories}
            onPressSeeAll={() => navigation.navigate(DirectRoutes.CATEGORY_SHOW_ALL, { inputValue: searchWord })}
          />
        )}
        <MiniPlayerSpacer />
      </ScrollView>
      {renderSheets()}
      {isLoading && (
        <View style={[StyleSheet.absoluteFill, { backgroundColor: theme['background/bgSecondary'] }]}>
          <Loading />
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({ sections: { gap: 24, paddingTop: 16, paddingBottom: 60 } });
