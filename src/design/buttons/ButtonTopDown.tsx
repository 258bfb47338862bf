import { StyleSheet, View } from 'react-native';
import { useTheme } from '@/design/useTheme';
import { ButtonTopDownIcon } from './ButtonTopDownIcon';
import type { PressAreaProps } from './PressArea';
import { PressArea } from './PressArea';
import { toReach } from './toReach';

interface ButtonTopDownProps extends Omit<PressAreaProps, 'children'> {
  type?: 'top' | 'down';
  size?: string;
}

const drawings = { top: ButtonTopDownIcon('top'), down: ButtonTopDownIcon('down') };

/** Jumps to the top or to the end of a list. */
export function ButtonTopDown({ type = 'top', size = '40', style, ...rest }: ButtonTopDownProps) {
  const { theme } = useTheme();
  const Drawing = drawings[type];
  const square = { width: Number(size), height: Number(size), borderRadius: Number(size) / 2.5 };
  return (
    <PressArea
      spokenName={type === 'down' ? 'To the end' : 'To the top'}
      hitSlop={toReach(Number(size), Number(size))}
      {...rest}
      style={[square, { backgroundColor: theme['container/ctnBgSecondaryAlpha80'] }, style]}
    >
      {({ pressed }) => (
        <View style={[styles.layer, square, pressed && { backgroundColor: theme['action/actActivePrimary'] }]}>
          <Drawing />
        </View>
      )}
    </PressArea>
  );
}

const styles = StyleSheet.create({ layer: { alignItems: 'center', justifyContent: 'center' } });
