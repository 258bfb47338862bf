import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CustomTabView } from '@/components/tabs/CustomTabView';
import { SegmentedControl } from '@/components/tabs/SegmentedControl';
import { TabView } from '@/components/tabs/TabView';
import { Text } from '@/design/Text';

const routes = [
  { key: 'replay', title: 'Replay' },
  { key: 'clip', title: 'Best clips' },
  { key: 'gift', title: 'Gifts' },
];
const periods = [
  { name: 'Weekly', value: 0 },
  { name: 'Monthly', value: 1 },
];
const tabs = [
  { key: 'home', title: 'Home', content: <Text color="label/labelPrimary">Home page</Text> },
  { key: 'videos', title: 'Videos', content: <Text color="label/labelPrimary">Video page</Text> },
];

export default function Tabs() {
  const [index, setIndex] = useState(0);
  return (
    <View style={styles.page}>
      <View style={styles.pages}>
        <CustomTabView
          navigationState={{ index, routes }}
          onIndexChange={setIndex}
          renderHeader={() => (
            <Text color="label/labelPrimary" style={styles.header}>
              Videos of Ann
            </Text>
          )}
          renderScene={({ route }) => (
            <Text color="label/labelPrimary" onPress={() => setIndex(0)} style={styles.content}>
              {`Page ${route.title}`}
            </Text>
          )}
        />
      </View>
      <SegmentedControl tabs={periods} />
      <TabView tabs={tabs} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, gap: 24 },
  pages: { height: 300 },
  header: { padding: 12 },
  content: { flex: 1 },
});
