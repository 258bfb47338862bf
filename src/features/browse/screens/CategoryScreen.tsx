import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { BasicContainer } from '@/components/containers/BasicContainer';
import { Loading } from '@/design/Loading';
import { useTheme } from '@/design/useTheme';
import { useRefresh } from '@/hooks/lists/useRefresh';
import { RefreshControl } from '@/platform/refresh';
import { IsIos } from '@/platform/system';
import { CategoryGrid } from '../components/CategoryGrid';
import { TabHeader } from '../components/TabHeader';
import { useGetCategoryInfiniteQuery } from '../hooks/queries';

/** All categories of the service. */
export function CategoryScreen() {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const query = useGetCategoryInfiniteQuery({ limit: 10, page: 1, sort: 'stream-desc' });
  const { refreshing, onRefresh } = useRefresh();
  return (
    <BasicContainer topInset={!IsIos} bottomInset={false}>
      <TabHeader title={t('category.header')} />
      <CategoryGrid
        query={query}
        keyboardDismissMode="on-drag"
        refreshControl={
          <RefreshControl
            refreshing={refreshing}
            onRefresh={onRefresh}
            color={theme['accent/accentPrimary']}
            backgroundColor={theme['container/ctnBgQuaternary']}
          />
        }
        ListFooterComponent={query.data && query.isFetching ? <Loading style={styles.footer} /> : null}
      />
    </BasicContainer>
  );
}

const styles = StyleSheet.create({ footer: { height: 80 } });
