import type { ViewStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';

interface ShadeProps {
  from: 'top' | 'bottom';
  depth?: number;
}

/** Darkens an edge of the picture, so that the controls on it can be read. */
export function Shade({ from, depth = 80 }: ShadeProps) {
  return <View style={[styles.band, styles[from], { height: depth }]} pointerEvents="none" />;
}

/** The design's "grey/grey50" at 60 %. */
const dark = 'rgba(12, 13, 14, 0.6)';
const clear = 'rgba(12, 13, 14, 0)';

const fade = (direction: string) => {
  const image = `linear-gradient(to ${direction}, ${dark}, ${clear})`;
  /** Browsers know the property without "experimental". */
  return { experimental_backgroundImage: image, backgroundImage: image } as ViewStyle;
};

const styles = StyleSheet.create({
  band: { position: 'absolute', left: 0, right: 0 },
  top: { top: 0, ...fade('bottom') },
  bottom: { bottom: 0, ...fade('top') },
});
