import type { ImageStyle, StyleProp } from 'react-native';

/** An address, or an imported picture file. */
export type PictureSource = { uri: string } | number;

interface PictureSize {
  width: number;
  height: number;
}

/** A single picture without any box around it. A new source replaces the shown picture once it has loaded. */
export interface PictureProps {
  source: PictureSource;
  style?: StyleProp<ImageStyle>;
  /** How the picture fills its box; "cover" by default. */
  resizeMode?: 'cover' | 'contain' | 'fill';
  /** Loads before the other pictures. */
  priority?: 'high';
  /** Loads only near the visible part of the page. Lists that build their rows on demand don't need it. */
  lazy?: boolean;
  blurRadius?: number;
  /** For reused list rows: when it changes, the old picture goes at once. */
  recyclingKey?: string;
  accessibilityLabel?: string;
  /** Tells the picture's shape: an iPhone may have made it smaller already. */
  onLoad?: (size: PictureSize) => void;
  onError?: () => void;
}

export type ClearPictureCache = () => Promise<void>;
