import type { PressAreaProps } from '@/design/buttons/PressArea';
import { toReach } from '@/design/buttons/toReach';
import type { CheckboxType } from './CheckboxIcon';
import { CheckboxIcon } from './CheckboxIcon';
import { MarkArea } from './MarkArea';

interface CheckboxProps extends Omit<PressAreaProps, 'children' | 'onPress'> {
  type?: CheckboxType;
  value?: boolean;
  name?: string;
  /** Gets the new value. Without it the box only shows its value. */
  onPress?: (name: string, value: boolean) => void;
}

export const Checkbox = ({ type, value = false, name = '', onPress, ...rest }: CheckboxProps) => (
  <MarkArea
    hitSlop={toReach(20, 20)}
    {...rest}
    role="checkbox"
    aria-checked={value}
    onPress={onPress && (() => onPress(name, !value))}
  >
    <CheckboxIcon type={type} value={value} />
  </MarkArea>
);
