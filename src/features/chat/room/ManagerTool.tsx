import type { SharedValue } from 'react-native-reanimated';
import Animated, { Extrapolation, interpolate, useAnimatedStyle } from 'react-native-reanimated';
import { ButtonCircle } from '@/design/buttons/ButtonCircle';
import type { Drawing } from '@/design/icons/drawing';
import type { SpokenName } from '@/i18n/spokenNames';

export interface ManagerToolProps {
  name: SpokenName;
  icon: Drawing;
  /** How far the open menu lifts the tool. */
  rise: number;
  isOpen: boolean;
  /** How far the menu is open, from 0 to 1. */
  openness: SharedValue<number>;
  onPress: () => void;
}

export function ManagerTool({ name, icon, rise, isOpen, openness, onPress }: ManagerToolProps) {
  const style = useAnimatedStyle(() => ({
    opacity: interpolate(openness.get(), [0.5, 1], [0, 1], Extrapolation.CLAMP),
    transform: [{ translateY: -rise * openness.get() }, { scale: Math.max(openness.get(), 0) }],
  }));
  return (
    <Animated.View style={style}>
      <ButtonCircle
        hierarchy="secondary"
        size="44"
        icon={icon}
        spokenName={name}
        tabIndex={isOpen ? 0 : -1}
        onPress={onPress}
      />
    </Animated.View>
  );
}
