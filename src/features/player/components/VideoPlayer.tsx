import { StyleSheet } from 'react-native';
import { Video } from '@/platform/video';
import type { VideoProps } from '@/platform/video/types';
import { liveView } from '../floatingViews';
import { useVideoResolution } from '../useVideoResolution';

/** A native player that fills its box in the live view. */
export function VideoPlayer({ style, ...rest }: VideoProps) {
  useVideoResolution(liveView);
  return <Video {...rest} style={[styles.player, style]} />;
}

const styles = StyleSheet.create({ player: { width: '100%', height: '100%', backgroundColor: '#000' } });
