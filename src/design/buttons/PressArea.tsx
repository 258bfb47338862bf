import type { Ref } from 'react';
import type { PressableProps, StyleProp, View, ViewStyle } from 'react-native';
import { Pressable, StyleSheet } from 'react-native';
import { getPageProps } from './pageProps';

export interface PressAreaProps extends Omit<PressableProps, 'style'> {
  ref?: Ref<View>;
  style?: StyleProp<ViewStyle>;
  /** A press leaves the cursor in the text input that it stands in. */
  keepsFocus?: boolean;
}

/**
 * What every control is pressed by. Without an `onPress` it still shows that it is touched, but is no button.
 * One that holds other controls takes a role other than "button": a page knows no button within a button.
 */
export function PressArea({ role = 'button', keepsFocus = false, style, ...rest }: PressAreaProps) {
  const isControl = Boolean(rest.onPress);
  return (
    <Pressable
      role={isControl || role !== 'button' ? role : undefined}
      tabIndex={isControl ? undefined : -1}
      {...getPageProps({ role, keepsFocus, ...rest })}
      {...rest}
      style={[!isControl && styles.still, style]}
    />
  );
}

const styles = StyleSheet.create({
  still: { cursor: 'auto' },
});
