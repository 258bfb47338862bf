import { Image } from 'expo-image';
import type { ClearPictureCache, PictureProps } from './types';

export function Picture({ resizeMode = 'cover', lazy: _lazy, onLoad, ...props }: PictureProps) {
  return (
    <Image
      {...props}
      contentFit={resizeMode}
      cachePolicy="memory-disk"
      // An iPhone would unpack a picture at its full size first, however small it is shown.
      enforceEarlyResizing
      onLoad={({ source }) => onLoad?.(source)}
    />
  );
}

export const clearMemoryCache: ClearPictureCache = async () => void (await Image.clearMemoryCache());

export const clearDiskCache: ClearPictureCache = async () => void (await Image.clearDiskCache());
