import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import { StreamApi } from '@/api/endpoints/StreamApi';
import type { ThumbCardItem } from '@/api/records/browse';
import { ColumnThumbCardList } from '@/components/cards/ColumnThumbCardList';
import { CollapsibleTabView } from '@/components/tabs/CollapsibleTabView';
import { Tab } from '@/components/tabs/Tab';
import { Text } from '@/design/Text';
import { useTheme } from '@/design/useTheme';

const routes = ['Live', 'Videos', 'Clips'].map((title) => ({ key: title, title }));

/** Three lists of cards under one header; the last is short. */
export default function Collapsible() {
  const { theme } = useTheme();
  const [index, setIndex] = useState(0);
  const [streams, setStreams] = useState<ThumbCardItem[]>([]);
  useEffect(() => {
    void StreamApi.getStreamList({ limit: 20, page: 1 }).then(({ streamList }) => setStreams(streamList));
  }, []);
  const background = { backgroundColor: theme['background/bgSecondary'] };
  return (
    <CollapsibleTabView
      navigationState={{ index, routes }}
      onIndexChange={setIndex}
      scrollPosition={useSharedValue(0)}
      renderHeader={() => (
        <View style={[styles.header, background]}>
          <Text type="heading/h_xl_b" color="label/labelPrimary">
            Cooking
          </Text>
        </View>
      )}
      renderTabBar={() => (
        <View style={[styles.tabs, background]}>
          {routes.map(({ title }, position) => (
            <Tab key={title} title={title} isActive={position === index} onPress={() => setIndex(position)} />
          ))}
        </View>
      )}
      renderScene={({ route }) => (
        <ColumnThumbCardList
          useHFlatlist
          indexHFlatlist={routes.indexOf(route)}
          thumbCardList={streams}
          maxItemLength={route.title === 'Clips' ? 1 : 0}
          contentContainerStyle={styles.content}
        />
      )}
    />
  );
}

const styles = StyleSheet.create({
  header: { height: 300, padding: 16 },
  tabs: { flexDirection: 'row', gap: 12, paddingHorizontal: 12 },
  content: { paddingHorizontal: 12 },
});
