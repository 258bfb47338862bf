import { StyleSheet, View } from 'react-native';
import { LoadingPlayer } from '@/components/empty/LoadingPlayer';

interface Props {
  /** There is no picture yet. */
  isStarting: boolean;
  isBuffering: boolean;
}

/** The loading sign of a player: on black before the first picture, above the picture while it buffers. */
export function PictureLoading({ isStarting, isBuffering }: Props) {
  if (!isStarting && !isBuffering) return null;
  return (
    <View style={[StyleSheet.absoluteFill, isStarting && styles.cover]}>
      <LoadingPlayer type={isStarting ? 'initial' : 'default'} />
    </View>
  );
}

const styles = StyleSheet.create({ cover: { backgroundColor: '#000' } });
