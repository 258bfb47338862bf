import { useEffect, useState } from 'react';
import { FlatList, Pressable, StyleSheet, Text, View } from 'react-native';
import type { ThumbCardItem } from '@/api/records/browse';
import { Picture } from '@/platform/image';
import { settings } from '@/platform/settings';

interface Props {
  onOpen: (stream: ThumbCardItem) => void;
}

/** The live channels of this moment. */
export function LiveNow({ onOpen }: Props) {
  const [streams, setStreams] = useState<ThumbCardItem[]>([]);

  useEffect(() => {
    const request = new AbortController();
    fetch(`${settings.API_BASE_URL}/stream?limit=20&page=1&sort=viewer&languageCodeList=`, request)
      .then((reply) => reply.json())
      .then(({ streamList }) => setStreams(streamList))
      .catch((error) => request.signal.aborted || console.error('The live channels could not be read', error));
    return () => request.abort();
  }, []);

  return (
    <FlatList
      data={streams}
      keyExtractor={({ channelId }) => channelId}
      contentContainerStyle={styles.list}
      renderItem={({ item }) => (
        <Pressable onPress={() => onOpen(item)} accessibilityRole="button" accessibilityLabel={item.title}>
          <Picture source={{ uri: item.thumbnailUrl }} style={styles.picture} />
          <View style={styles.lines}>
            <Text style={styles.title} numberOfLines={1}>
              {item.title}
            </Text>
            <Text style={styles.detail}>
              {item.nickname} · {item.viewer.toLocaleString('en-US')} Viewers
            </Text>
          </View>
        </Pressable>
      )}
    />
  );
}

const styles = StyleSheet.create({
  list: { padding: 12, gap: 20 },
  picture: { width: '100%', aspectRatio: 16 / 9, borderRadius: 8 },
  lines: { paddingTop: 8, gap: 2 },
  title: { color: '#fcfcfd', fontSize: 16, fontWeight: '600' },
  detail: { color: '#9196a1', fontSize: 14 },
});
