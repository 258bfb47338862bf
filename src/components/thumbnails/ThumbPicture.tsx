import { memo } from 'react';
import { StyleSheet } from 'react-native';
import Thumbnail from '@/assets/images/thumbnail.png';
import { useStampedPicture } from '@/design/useStampedPicture';
import { Picture } from '@/platform/image';

interface ThumbPictureProps {
  uri?: string;
  /** Fetches the picture anew when it turns on: the address of a stream's picture stays, the picture doesn't. */
  refreshing: boolean;
}

/** The still picture of a stream or a video, or what stands for it. */
export const ThumbPicture = memo(function ThumbPicture({ uri, refreshing }: ThumbPictureProps) {
  const { address, onError } = useStampedPicture(uri, refreshing);
  return (
    <Picture
      source={address ? { uri: address } : Thumbnail}
      priority={address ? 'high' : undefined}
      resizeMode="contain"
      onError={address ? onError : undefined}
      style={StyleSheet.absoluteFill}
    />
  );
});
