import type { SyntheticEvent } from 'react';
import { StyleSheet } from 'react-native';
import { createPageElement } from '../createPageElement';
import type { ClearPictureCache, PictureProps } from './types';

const styles = StyleSheet.create({
  cover: { objectFit: 'cover' },
  contain: { objectFit: 'contain' },
  fill: { objectFit: 'fill' },
});

/** For a missing or broken picture. A phone draws nothing there, a browser would draw a torn one. */
const NOTHING = 'data:image/gif;base64,R0lGODlhAQABAAAAACH5BAEKAAEALAAAAAABAAEAAAICTAEAOw==';

/** Lists draw many of these: one element, and no state. */
export function Picture({
  source,
  style,
  resizeMode = 'cover',
  priority,
  lazy,
  blurRadius,
  recyclingKey,
  accessibilityLabel = '',
  onLoad,
  onError,
}: PictureProps) {
  return createPageElement('img', {
    key: recyclingKey,
    src: (source as { uri: string }).uri || NOTHING,
    alt: accessibilityLabel,
    style: [styles[resizeMode], style, blurRadius ? { filter: `blur(${blurRadius}px)` } : undefined],
    draggable: false,
    decoding: 'async',
    loading: lazy ? 'lazy' : undefined,
    fetchPriority: priority,
    onLoad:
      onLoad &&
      (({ currentTarget: { src, naturalWidth: width, naturalHeight: height } }: SyntheticEvent<HTMLImageElement>) => {
        if (src !== NOTHING) onLoad({ width, height });
      }),
    onError({ currentTarget }: SyntheticEvent<HTMLImageElement>) {
      currentTarget.src = NOTHING;
      onError?.();
    },
  });
}

/** A page can't empty the browser's cache; an address that changes is fetched anew. */
export const clearMemoryCache: ClearPictureCache = async () => undefined;

export const clearDiskCache: ClearPictureCache = async () => undefined;
