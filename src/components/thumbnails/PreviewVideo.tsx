import { StyleSheet } from 'react-native';
import { isOwnServer } from '@/api/http/address';
import { instance } from '@/api/http/Api';
import { Video } from '@/platform/video';
import type { VideoProps } from '@/platform/video/types';

/** Sharp enough for a card, and easy on a phone's data. */
const MAX_BIT_RATE = 4_000_000;

interface PreviewVideoProps extends Pick<VideoProps, 'muted' | 'paused' | 'onLoad' | 'onError'> {
  uri: string;
}

/** The player of every preview; fills the box that it stands in. */
export function PreviewVideo({ uri, ...rest }: PreviewVideoProps) {
  const clientId = isOwnServer(uri) ? instance.headers['client-id'] : undefined;
  return (
    <Video
      {...rest}
      source={{ uri, headers: clientId ? { 'client-id': clientId } : undefined }}
      maxBitRate={MAX_BIT_RATE}
      style={StyleSheet.absoluteFill}
    />
  );
}
