import { StyleSheet } from 'react-native';
import type { PressAreaProps } from '@/design/buttons/PressArea';
import { MarkArea } from './MarkArea';
import { RadioIcon } from './RadioIcon';

interface RadioProps extends Omit<PressAreaProps, 'children' | 'onPress'> {
  value?: boolean;
  name?: string;
  /** Gets the current value, not its opposite. */
  onPress?: (name: string, value: boolean) => void;
}

export const Radio = ({ value = false, name = '', onPress, style, ...rest }: RadioProps) => (
  <MarkArea
    {...rest}
    role="radio"
    aria-checked={value}
    onPress={onPress && (() => onPress(name, value))}
    style={[styles.row, style]}
  >
    <RadioIcon value={value} />
  </MarkArea>
);

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center' } });
