import { StyleSheet, View } from 'react-native';
import { Picture } from '@/platform/image';

/** A still of the video. The one before it stays until it has loaded. */
export const SnapShotImage = ({ url }: { url: string }) => (
  <View style={styles.box}>
    {url !== '' && <Picture source={{ uri: url }} resizeMode="fill" priority="high" style={StyleSheet.absoluteFill} />}
  </View>
);

const styles = StyleSheet.create({ box: { flex: 1, alignSelf: 'stretch', borderRadius: 16, overflow: 'hidden' } });
