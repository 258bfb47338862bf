import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTheme } from '@/design/useTheme';
import { PLAYERS, useCover } from '@/stores/useCoverStore';

/** Stands over the whole window in place of a floating view that may not be seen. */
export function ViewCover({ children }: { children?: ReactNode }) {
  const { theme } = useTheme();
  useCover(PLAYERS, true);
  return (
    <View style={[StyleSheet.absoluteFill, styles.cover, { backgroundColor: theme['background/bgSecondary'] }]}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ cover: { zIndex: 99999999, justifyContent: 'center' } });
