import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTheme } from '@/design/useTheme';
import { useInsets } from '@/stores/useDeviceStyleStore';

interface BasicTemplateProps {
  /** Leaves a narrow strip free above the phone's own area at the bottom, where there is one. */
  bottomInset?: boolean;
  children?: ReactNode;
}

/** The frame of forms that end in a button. */
export function BasicTemplate({ bottomInset = false, children }: BasicTemplateProps) {
  const { theme } = useTheme();
  const { top, bottom } = useInsets();
  const frame = {
    backgroundColor: theme['background/bgSecondary'],
    paddingTop: top,
    paddingBottom: bottomInset && bottom !== 0 ? 10 : 0,
  };
  return <View style={[styles.frame, frame]}>{children}</View>;
}

const styles = StyleSheet.create({
  frame: { flex: 1 },
});
