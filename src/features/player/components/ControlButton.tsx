import type { ButtonProps } from '@/design/buttons/Button';
import { Button } from '@/design/buttons/Button';
import { useIsWide } from '@/stores/useDeviceStyleStore';

type ControlButtonProps = Pick<ButtonProps, 'icon' | 'spokenName'> & { onPress?: () => void };

/** One of the buttons over a player's picture. */
export function ControlButton({ onPress, ...rest }: ControlButtonProps) {
  const size = useIsWide() ? '44' : '40';
  return <Button {...rest} type="clear" size={size} iconColor="fill/fillFixedLight" onPress={() => onPress?.()} />;
}
