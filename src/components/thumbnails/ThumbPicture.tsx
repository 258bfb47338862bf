import { memo } from 'react';
import { StyleSheet } from 'react-native';
import Thumbnail from '@/assets/images/thumbnail.png';
import { useStampedPicture } from '@/design/useStampedPicture';
import { Picture } from '@/platform/image';

interface ThumbPictureProps {
  uri?: string;
  /** Fetches the picture anew when it turns on: the address of a stream's picture stays, the picture doesn't. */
  refreshing: boolean;
  /** Fetches this picture alone anew when it turns on: the viewer has moved away from it. */
  isFar?: boolean;
}

/** The still picture of a stream or a video, or what stands for it. */
export const ThumbPicture = memo(function ThumbPicture({ uri, refreshing, isFar }: ThumbPictureProps) {
  const { address, onError } = useStampedPicture(uri, refreshing, isFar);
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
