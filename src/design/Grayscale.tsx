import type { StyleProp, ViewProps, ViewStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';

interface GrayscaleProps extends ViewProps {
  /** From 0, the colours as they are, to 1, none. */
  amount: number;
  style?: StyleProp<ViewStyle>;
}

/** Takes the colours from what it holds. iOS has no such filter, but blends with a layer of grey as everybody does. */
export const Grayscale = ({ amount, style, children, ...rest }: GrayscaleProps) => (
  <View {...rest} style={[styles.group, style]}>
    {children}
    {amount > 0 && <View style={[styles.grey, { opacity: amount }]} />}
  </View>
);

const styles = StyleSheet.create({
  group: { isolation: 'isolate', overflow: 'hidden' },
  grey: { ...StyleSheet.absoluteFill, backgroundColor: '#808080', mixBlendMode: 'saturation', pointerEvents: 'none' },
});
