import type { StyleProp, ViewProps, ViewStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';
import { apiLevel, IsIos } from '@/platform/system';

interface GrayscaleProps extends ViewProps {
  /** 0 keeps the colours, 1 takes them all. */
  amount: number;
  style?: StyleProp<ViewStyle>;
}

/** Android blends from version 10 on. Before, the grey layer would only hide what lies beneath it. */
const canBlend = IsIos || apiLevel >= 29;

/** Shows its children in grey. A grey layer is blended over them, since iOS has no greyscale filter. */
export const Grayscale = ({ amount, style, children, ...rest }: GrayscaleProps) => (
  <View {...rest} style={[styles.group, style]}>
    {children}
    {canBlend && amount > 0 && <View style={[styles.grey, { opacity: amount }]} />}
  </View>
);

const styles = StyleSheet.create({
  group: { isolation: 'isolate', overflow: 'hidden' },
  grey: { ...StyleSheet.absoluteFill, backgroundColor: '#808080', mixBlendMode: 'saturation', pointerEvents: 'none' },
});
