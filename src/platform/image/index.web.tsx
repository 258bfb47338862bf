import type { SyntheticEvent } from 'react';
import { StyleSheet } from 'react-native';
import { createPageElement } from '../createPageElement';
import type { ClearPictureCache, PictureProps } from './types';

const styles = StyleSheet.create({
  cover: { objectFit: 'cover' },
  contain: { objectFit: 'contain' },
  fill: { objectFit: 'fill' },
});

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
    src: (source as { uri: string }).uri,
    alt: accessibilityLabel,
    style: [styles[resizeMode], style, blurRadius ? { filter: `blur(${blurRadius}px)` } : undefined],
    draggable: false,
    decoding: 'async',
    loading: lazy ? 'lazy' : undefined,
    fetchPriority: priority,
    onLoad:
      onLoad &&
      (({ currentTarget }: SyntheticEvent<HTMLImageElement>) =>
        onLoad({ width: currentTarget.naturalWidth, height: currentTarget.naturalHeight })),
    onError,
  });
}

/** A page can't empty the browser's cache; an address that changes is fetched anew. */
export const clearMemoryCache: ClearPictureCache = async () => undefined;

export const clearDiskCache: ClearPictureCache = async () => undefined;
