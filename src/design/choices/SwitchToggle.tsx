import { StyleSheet } from 'react-native';
import type { CSSTransitionProperties } from 'react-native-reanimated';
import Animated from 'react-native-reanimated';
import { PressArea } from '@/design/buttons/PressArea';
import { toReach } from '@/design/buttons/toReach';
import { useTheme } from '@/design/useTheme';

interface SwitchToggleProps {
  value?: boolean;
  onChange?: (value: boolean) => void;
  disabled?: boolean;
  /** Called in place of `onChange` while disabled, so that the screen can say why. */
  onClick?: () => void;
  'aria-label'?: string;
}

export function SwitchToggle({ value = false, onChange, disabled = false, onClick, ...rest }: SwitchToggleProps) {
  const { theme } = useTheme();
  return (
    <PressArea
      {...rest}
      role="switch"
      hitSlop={toReach(24)}
      aria-checked={value}
      aria-disabled={disabled}
      onPress={() => (disabled ? onClick?.() : onChange?.(!value))}
      style={disabled && styles.dimmed}
    >
      <Animated.View
        style={[
          styles.track,
          transition,
          { backgroundColor: theme[value ? 'accent/accentPrimary' : 'fill/fillQuaternary'] },
        ]}
      >
        <Animated.View
          style={[
            styles.knob,
            transition,
            {
              backgroundColor: theme[value ? 'fill/fillInverse' : 'fill/fillFixedLight'],
              transform: [{ translateX: value ? 20 : 0 }],
            },
          ]}
        />
      </Animated.View>
    </PressArea>
  );
}

const transition: CSSTransitionProperties = {
  transitionProperty: ['backgroundColor', 'transform'],
  transitionDuration: 200,
};

const styles = StyleSheet.create({
  dimmed: { opacity: 0.4 },
  track: { width: 44, height: 24, padding: 2, borderRadius: 12 },
  knob: { width: 20, height: 20, borderRadius: 10 },
});
