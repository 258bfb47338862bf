import { StyleSheet, View } from 'react-native';
import { LoadingPlayer } from '@/components/empty/LoadingPlayer';

interface Props {
  /** There is no picture yet. */
  isStarting: boolean;
  isBuffering: boolean;
}

/** Covers a picture that hasn't come, and turns over one that waits. */
export function PictureLoading({ isStarting, isBuffering }: Props) {
  if (!isStarting && !isBuffering) return null;
  return (
    <View style={[StyleSheet.absoluteFill, isStarting && styles.cover]}>
      <LoadingPlayer type={isStarting ? 'initial' : 'default'} />
    </View>
  );
}

const styles = StyleSheet.create({ cover: { backgroundColor: '#000' } });
