import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { StreamerCardItem } from '@/components/streamers/StreamerCardList';
import { StreamerCardList } from '@/components/streamers/StreamerCardList';
import { StreamerPlayInfoListItem } from '@/components/streamers/StreamerPlayInfoListItem';

const names = ['ann', 'sora', 'bob', 'mali', 'rio', 'hana', 'dex', 'omar', 'yuna', 'leo', 'gil', 'zoe'];

/** Followed channels, many screens of them. The server refuses whatever concerns Bob. */
const channels = Array.from({ length: 200 }, (_, position): StreamerCardItem => {
  const name = names[position % names.length]!;
  const isStreaming = position % 3 === 0;
  return {
    idx: position + 1,
    type: isStreaming ? 'strLive' : 'ch',
    channelId: `${name}${position}`,
    nickname: name[0]!.toUpperCase() + name.slice(1),
    channelProfileImg: `${window.location.origin}/pictures/profile/${name}.webp`,
    totalFollowerCount: position * 137,
    channelMessage: isStreaming && 'Cooking',
    isStreaming,
    isFollow: true,
  };
});

export default function Streamers() {
  const [requests, setRequests] = useState<string[]>([]);
  return (
    <StreamerCardList
      streamerList={channels}
      textType="remove"
      ListHeaderComponent={
        <View style={styles.tiles}>
          <StreamerPlayInfoListItem value="1,204" />
          <StreamerPlayInfoListItem type="firstStreamDate" value={requests.join(' ') || 'Mar 23, 2024'} />
        </View>
      }
      onFollow={(_event, channelId, isFollow) => {
        setRequests((earlier) => [...earlier, `${isFollow ? '-' : '+'}${channelId}`]);
        return channelId.startsWith('bob') ? Promise.reject(new Error('refused')) : Promise.resolve();
      }}
    />
  );
}

const styles = StyleSheet.create({
  tiles: { flexDirection: 'row', gap: 8, padding: 12 },
});
