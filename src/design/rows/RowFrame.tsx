import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { PressAreaProps } from '@/design/buttons/PressArea';
import { PressArea } from '@/design/buttons/PressArea';
import { useTheme } from '@/design/useTheme';
import { useIsWide } from '@/stores/useDeviceStyleStore';

interface RowFrameProps extends Omit<PressAreaProps, 'children'> {
  /** The row holds a toggle or a button, which stays reachable for a screen reader and works in a disabled row too. */
  hasControls: boolean;
  children: ReactNode;
}

/** The pressable frame of a list's row. */
export function RowFrame({ hasControls, disabled, style, children, ...rest }: RowFrameProps) {
  const { theme } = useTheme();
  const isWide = useIsWide();
  const drawLayer = ({ pressed }: { pressed: boolean }) => (
    <View
      style={[
        styles.layer,
        isWide && styles.wide,
        pressed && { backgroundColor: theme['action/actHoverPrimary'] },
      ]}
    >
      {children}
    </View>
  );

  /** To a browser, everything inside a disabled control is disabled. */
  if (disabled && hasControls) return <View style={style}>{drawLayer({ pressed: false })}</View>;
  return (
    <PressArea
      role={hasControls ? 'none' : 'button'}
      accessible={!hasControls}
      disabled={disabled}
      style={style}
      {...rest}
    >
      {drawLayer}
    </PressArea>
  );
}

const styles = StyleSheet.create({
  layer: { flexDirection: 'row', alignItems: 'center', paddingVertical: 12, paddingHorizontal: 16, borderRadius: 12 },
  wide: { paddingHorizontal: 20 },
});
