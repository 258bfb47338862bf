import type { ReactNode, Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import type { BottomLayerHandle } from '@/components/layers/BottomLayer';
import { BottomLayer } from '@/components/layers/BottomLayer';
import { useTheme } from '@/design/useTheme';
import { blurBehind } from '@/platform/blur';
import { useInsets } from '@/stores/useDeviceStyleStore';

interface StudioLayerProps {
  ref?: Ref<BottomLayerHandle>;
  /** How much of an upright window it covers, in percent. */
  share?: number;
  children: ReactNode;
}

/** The ground of all layers of the studio. The camera's picture shows through it. */
export function StudioLayer({ ref, share = 40, children }: StudioLayerProps) {
  const { theme } = useTheme();
  const { right } = useInsets();
  const ground = [blurBehind(10), { backgroundColor: theme['background/bgPrimaryAlpha90'], paddingRight: right }];
  return (
    <BottomLayer ref={ref} openHeightBottom={`${share}%`} openHeightRight="45%">
      <View style={[styles.content, ground]}>{children}</View>
    </BottomLayer>
  );
}

const styles = StyleSheet.create({ content: { flex: 1, paddingTop: 12 } });
