import { StyleSheet, View } from 'react-native';
import { Icon } from '@/design/Icon';
import { IcoPlayerPlay, IcoPlayerStop } from '@/design/icons';
import { useTheme } from '@/design/useTheme';
import type { PressAreaProps } from './PressArea';
import { PressArea } from './PressArea';
import { toReach } from './toReach';

interface ButtonCarouselPlayProps extends Omit<PressAreaProps, 'children'> {
  /** The preview plays, and a press stops it. */
  play?: boolean;
}

export function ButtonCarouselPlay({ play = false, style, ...rest }: ButtonCarouselPlayProps) {
  const { theme } = useTheme();
  return (
    <PressArea
      spokenName={play ? 'Stop' : 'Play'}
      hitSlop={toReach(32, 40)}
      {...rest}
      style={[styles.surface, { backgroundColor: theme['grey/alpha/highDarkAlpha40'] }, style]}
    >
      {({ pressed }) => (
        <View style={[styles.layer, pressed && { backgroundColor: theme['action/actActiveQuaternary'] }]}>
          <Icon icon={play ? IcoPlayerStop : IcoPlayerPlay} size={20} color="fill/fillFixedLight" />
        </View>
      )}
    </PressArea>
  );
}

const styles = StyleSheet.create({
  surface: { alignSelf: 'flex-start', borderRadius: 44, overflow: 'hidden' },
  layer: { width: 40, height: 32, alignItems: 'center', justifyContent: 'center' },
});
