import type { ViewProps } from 'react-native';
import { StyleSheet, View } from 'react-native';
import { useTheme } from '@/design/useTheme';
import { useInsets } from '@/stores/useDeviceStyleStore';

interface BasicContainerProps extends ViewProps {
  topInset?: boolean;
  bottomInset?: boolean;
}

/** The frame of most screens: clear of the phone's own areas at the top and the bottom. */
export function BasicContainer({ topInset = true, bottomInset = true, style, ...view }: BasicContainerProps) {
  const { theme } = useTheme();
  const { top, bottom } = useInsets();
  const frame = {
    backgroundColor: theme['background/bgSecondary'],
    paddingTop: topInset ? top : 0,
    paddingBottom: bottomInset ? bottom : 0,
  };
  return <View {...view} style={[styles.frame, frame, style]} />;
}

const styles = StyleSheet.create({
  frame: { flex: 1, zIndex: 99999999 },
});
