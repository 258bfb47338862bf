import type { Ref } from 'react';
import type { ViewProps, ViewStyle } from 'react-native';
import { View } from 'react-native';
import { splitProps } from './splitProps';

/** Whatever lays out a view can be given as a property: `<Row gap={8} alignItems="center">`. */
export interface BoxProps extends ViewStyle, Omit<ViewProps, keyof ViewStyle> {
  ref?: Ref<View>;
}

/** React Native takes `pointerEvents` both ways, but in a browser "box-none" works as a property alone. */
const isViewProperty = (name: string) =>
  /^(on[A-Z]|aria-|accessib|testID|nativeID|id$|role|hitSlop|pointerEvents|ref$)/.test(name);

export function Box({ style, children, flexDirection, ...rest }: BoxProps) {
  const [properties, layout] = splitProps<ViewProps, ViewStyle>(rest, isViewProperty);
  return (
    <View {...properties} style={[style, { flexDirection }, layout]}>
      {children}
    </View>
  );
}
