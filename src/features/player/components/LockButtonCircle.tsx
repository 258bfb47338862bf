import { StyleSheet, View } from 'react-native';
import { Icon } from '@/design/Icon';
import type { PressAreaProps } from '@/design/buttons/PressArea';
import { PressArea } from '@/design/buttons/PressArea';
import { toReach } from '@/design/buttons/toReach';
import { IcoLockLine } from '@/design/icons';
import { useTheme } from '@/design/useTheme';

interface LockButtonCircleProps extends Pick<PressAreaProps, 'onPress' | 'disabled'> {
  /** "full" for a player that fills the screen. */
  type?: 'default' | 'full';
}

/** Gives a locked player its controls back. */
export function LockButtonCircle({ type = 'default', ...rest }: LockButtonCircleProps) {
  const { theme } = useTheme();
  return (
    <PressArea {...rest} hitSlop={toReach(40, 40)} spokenName="Unlock the player" style={styles.surface}>
      {({ pressed }) => (
        <View
          style={[
            styles.layer,
            sizes[type],
            { backgroundColor: theme[pressed ? 'grey/alpha/highDarkAlpha15' : 'grey/alpha/highDarkAlpha30'] },
          ]}
        >
          {/* The icon lies over a picture, so its colours are the same in both themes. */}
          <Icon
            icon={IcoLockLine}
            size={type === 'full' ? 36 : 24}
            color={pressed ? 'grey/alpha/lightAlpha30' : 'fill/fillFixedLight'}
          />
        </View>
      )}
    </PressArea>
  );
}

const styles = StyleSheet.create({
  surface: { borderRadius: 28, overflow: 'hidden' },
  layer: { alignItems: 'center', justifyContent: 'center' },
});

const sizes = StyleSheet.create({
  default: { width: 40, height: 40 },
  full: { width: 56, height: 56 },
});
