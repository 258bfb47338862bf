import { FlatList, Pressable, StyleSheet, View } from 'react-native';
import { useGetStreamList } from '@/api/queries/streams';
import { Text } from '@/design/Text';
import { useTheme } from '@/design/useTheme';
import { VideoViewEventEmitter } from '@/navigation/VideoViewEventEmitter';
import { Picture } from '@/platform/image';
import { IsIos } from '@/platform/system';
import { useInsets } from '@/stores/useDeviceStyleStore';

/** The live channels of this moment. */
export function LiveNow() {
  const { theme } = useTheme();
  const { top } = useInsets();
  const { data } = useGetStreamList({ limit: 20, sort: 'viewer', languageCodeList: '' });

  return (
    <FlatList
      data={data?.pages.flatMap(({ streamList }) => streamList)}
      keyExtractor={({ channelId }) => channelId}
      style={{ backgroundColor: theme['background/bgSecondary'], paddingTop: IsIos ? 0 : top }}
      contentContainerStyle={styles.list}
      renderItem={({ item }) => (
        <Pressable
          onPress={() => VideoViewEventEmitter.liveNavigate({ channelId: item.channelId })}
          accessibilityRole="button"
          accessibilityLabel={item.title}
        >
          <Picture source={{ uri: item.thumbnailUrl }} style={styles.picture} />
          <View style={styles.lines}>
            <Text type="subtitle/st_md_sb" color="label/labelPrimary" numberOfLines={1}>
              {item.title}
            </Text>
            <Text color="label/labelSecondary">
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
});
