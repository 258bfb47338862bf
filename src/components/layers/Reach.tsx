import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useReach } from '@/stores/useCoverStore';

interface ReachProps {
  height: number;
  children: ReactNode;
}

/** Holds what lies at one height, out of reach while something higher covers it. */
export function Reach({ height, children }: ReachProps) {
  const reach = useReach(height);
  return (
    <View {...reach} style={styles.all}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ all: { flex: 1 } });
