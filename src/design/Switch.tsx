import { SwitchToggle } from './choices/SwitchToggle';

interface SwitchProps {
  value?: boolean;
  /** What a screen reader says, where no label belongs to the switch. */
  'aria-label'?: string;
  /** The caller changes the state; the switch shows what it is given. */
  onPress?: () => void;
  onChange?: (value: boolean) => void;
}

export const Switch = ({ value, onPress, onChange, ...rest }: SwitchProps) => (
  <SwitchToggle
    {...rest}
    value={value}
    onChange={(wanted) => {
      onPress?.();
      onChange?.(wanted);
    }}
  />
);
