import { SwitchToggle } from './choices/SwitchToggle';

interface SwitchProps {
  value: boolean;
  /** The caller changes the state; the switch shows what it is given. */
  onPress?: () => void;
  onChange?: (value: boolean) => void;
}

export const Switch = ({ value, onPress, onChange }: SwitchProps) => (
  <SwitchToggle
    value={value}
    onChange={(wanted) => {
      onPress?.();
      onChange?.(wanted);
    }}
  />
);
