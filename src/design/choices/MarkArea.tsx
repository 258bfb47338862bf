import { StyleSheet } from 'react-native';
import type { PressAreaProps } from '@/design/buttons/PressArea';
import { PressArea } from '@/design/buttons/PressArea';

/** The pressable area of a checkbox or radio mark. Without an `onPress`, presses go to the row behind it. */
export const MarkArea = ({ disabled, onPress, style, ...rest }: PressAreaProps) => (
  <PressArea
    {...rest}
    disabled={disabled}
    onPress={onPress}
    style={[disabled && styles.dimmed, !onPress && styles.display, style]}
  />
);

const styles = StyleSheet.create({
  dimmed: { opacity: 0.6 },
  display: { pointerEvents: 'none' },
});
