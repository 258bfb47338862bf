import { StyleSheet } from 'react-native';
import type { PressAreaProps } from '@/design/buttons/PressArea';
import { PressArea } from '@/design/buttons/PressArea';

/** Around the marks of checkboxes and radios. One that takes no press leaves it to the row that it stands in. */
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
