import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useReach } from '@/stores/useCoverStore';

interface ReachProps {
  height: number;
  children: ReactNode;
}

/** Wraps the views at one height. Nobody can press or focus them while something higher covers them. */
export function Reach({ height, children }: ReachProps) {
  const reach = useReach(height);
  return (
    <View {...reach} style={styles.all}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ all: { flex: 1 } });
