import type { UseInfiniteQueryResult } from '@tanstack/react-query';
import { useTranslation } from 'react-i18next';
import { FlatList, StyleSheet, View } from 'react-native';
import { isLost } from '@/api/isLost';
import type { MarkedChannel } from '@/api/records/channel';
import { toEmptyText } from '@/api/toEmptyText';
import { MiniPlayerSpacer } from '@/components/containers/MiniPlayerSpacer';
import { TitledScreen } from '@/components/containers/TitledScreen';
import { EmptyChannel } from '@/components/empty/EmptyChannel';
import { Text } from '@/design/Text';
import type { PagedQuery } from '@/hooks/lists/useNextPage';
import { useNextPage } from '@/hooks/lists/useNextPage';
import { useConvertToTimestamp } from '@/hooks/useConvertToTimestamp';
import { IsAndroid } from '@/platform/system';
import { ChannelManagementListItem } from './ChannelManagementListItem';
import { LoadingCover } from './LoadingCover';

interface MarkedPage {
  totalCnt: number;
  channels: MarkedChannel[];
}

interface MarkedChannelScreenProps {
  title: string;
  description: string;
  emptyText: string;
  /** The pages that have come so far. */
  pages?: MarkedPage[];
  query: PagedQuery & Pick<UseInfiniteQueryResult, 'error' | 'isLoading' | 'isFetching'>;
  onDelete: (channelId: string) => void;
}

/** Lists the channels that the member has blocked, or marked as not interesting, to take the mark back. */
export function MarkedChannelScreen({ title, description, emptyText, pages, query, onDelete }: MarkedChannelScreenProps) {
  const { t } = useTranslation();
  const { convertUTCToTimestamp } = useConvertToTimestamp();
  const channels = pages?.[0]?.totalCnt ? pages.flatMap((page) => page.channels) : [];
  return (
    <TitledScreen title={t(title)} bottomInset={IsAndroid}>
      <Text type="body/b_sm_r" color="label/labelTertiary" style={styles.description}>
        {t(description)}
      </Text>
      <View style={styles.list}>
        <FlatList
          data={channels}
          keyExtractor={({ channelId }) => channelId}
          renderItem={({ item }) => (
            <ChannelManagementListItem
              imageUri={item.channelProfileImg}
              nickname={item.nickname}
              isChannelStatus={false}
              subtitle={convertUTCToTimestamp(item.createDate)}
              onDelete={() => onDelete(item.channelId)}
            />
          )}
          // A refused list may have channels, so the text for an empty one doesn't show then.
          ListEmptyComponent={
            pages || isLost(query) ? <EmptyChannel contentText={toEmptyText(query, t(emptyText))} /> : null
          }
          ListFooterComponent={MiniPlayerSpacer}
          onEndReached={useNextPage(query)}
          onEndReachedThreshold={0.5}
          contentContainerStyle={styles.rows}
          showsVerticalScrollIndicator={false}
        />
        {query.isLoading && <LoadingCover />}
      </View>
    </TitledScreen>
  );
}

const styles = StyleSheet.create({
  description: { paddingHorizontal: 16, paddingTop: 8, paddingBottom: 16 },
  list: { flex: 1 },
  rows: { gap: 4, paddingBottom: 16 },
});
