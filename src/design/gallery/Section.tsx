import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '../Text';

export const Section = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={styles.section}>
    <Text type="heading/h_lg_b" color="label/labelPrimary">
      {title}
    </Text>
    <View style={styles.content}>{children}</View>
  </View>
);

const styles = StyleSheet.create({
  section: { gap: 16, paddingVertical: 20 },
  content: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'flex-start', gap: 16 },
});
