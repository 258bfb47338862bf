import { useIsFocused } from '@react-navigation/native';
import { useTranslation } from 'react-i18next';
import { BasicContainer } from '@/components/containers/BasicContainer';
import { useBottomTabNavigation } from '@/navigation/useBottomTabNavigation';
import { IsIos } from '@/platform/system';
import { FilterRow } from '../components/FilterRow';
import { TabHeader } from '../components/TabHeader';
import { ContentList } from '../components/ContentList';
import { useLiveCards } from '../hooks/useContentCards';
import { useLiveFilters } from '../hooks/useContentFilters';

/** All running streams. */
export function LiveListScreen() {
  const { t } = useTranslation();
  const { params: request } = useBottomTabNavigation<'live-list'>().route;
  const { params, buttons, renderSheets } = useLiveFilters();
  return (
    <BasicContainer topInset={!IsIos} bottomInset={false}>
      <TabHeader title={t('live.header')} />
      <FilterRow buttons={buttons} />
      <ContentList
        {...useLiveCards(params)}
        keyUniquePreview="LIST_LIVE"
        isShown={useIsFocused()}
        scrollTopRequest={request?.isScrollTop ? request : undefined}
        emptyText={t('home.noResultLiveStreamContent')}
        keyboardDismissMode="on-drag"
        refreshesPictures
      />
      {renderSheets()}
    </BasicContainer>
  );
}
