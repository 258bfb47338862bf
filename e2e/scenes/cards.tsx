import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { StreamApi } from '@/api/endpoints/StreamApi';
import type { ThumbCardItem } from '@/api/records/browse';
import { ColumnThumbCardList } from '@/components/cards/ColumnThumbCardList';
import { SwipeThumbCardList } from '@/components/cards/SwipeThumbCardList';
import { Text } from '@/design/Text';
import { useCollapsibleHeader } from '@/hooks/lists/useCollapsibleHeader';
import { useVideoPreview } from '@/hooks/lists/useVideoPreview';
import { useChannelAction, useChannelState } from '@/stores/useChannelStore';

/** `?count=1000` repeats the running streams up to so many cards; `?strip` puts a second list above them. */
const options = new URLSearchParams(window.location.search);
const count = Number(options.get('count') ?? 20);

/** The running streams as a list page shows them. "More" marks a channel as not interesting. */
export default function Cards() {
  const [streams, setStreams] = useState<ThumbCardItem[]>([]);
  useEffect(() => {
    void StreamApi.getStreamList({ limit: 20, page: 1, sort: 'viewer', languageCodeList: '' }).then(({ streamList }) =>
      setStreams(Array.from({ length: count }, (_, position) => streamList[position % streamList.length]!)),
    );
  }, []);

  const [opened, setOpened] = useState<string[]>([]);
  const { notInterestedChannels } = useChannelState();
  const { addNotInterestedChannel, removeNotInterestedChannel } = useChannelAction();
  const cards = {
    thumbCardList: streams,
    notInterestedChannels,
    onPress: (channelId: string) => setOpened((earlier) => [...earlier, channelId]),
    onMorePress: (_idx: number, channelId: string) => addNotInterestedChannel(channelId),
    onUndoPress: removeNotInterestedChannel,
  };

  const { onScrollList, onViewableChanged, onDragScrollList, onEndDragScrollList, viewConfig, ...preview } =
    useVideoPreview({ keyUniquePreview: 'LIST_LIVE', isEnable: useIsFocused() });
  const { onScroll } = useCollapsibleHeader({ headerHeight: 52, onScrollList });

  return (
    <ColumnThumbCardList
      {...cards}
      {...preview}
      keyUniquePreview="LIST_LIVE"
      ListHeaderComponent={
        options.has('strip') ? <SwipeThumbCardList {...cards} maxItemLength={7} style={styles.strip} /> : null
      }
      ListFooterComponent={<Text>{`Opened: ${opened.join(' ')}`}</Text>}
      contentContainerStyle={styles.content}
      onScroll={onScroll}
      onScrollBeginDrag={onDragScrollList}
      onScrollEndDrag={onEndDragScrollList}
      viewabilityConfig={viewConfig}
      onViewableItemsChanged={onViewableChanged}
    />
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: 12, paddingVertical: 16 },
  strip: { marginBottom: 28 },
});
