import type { ReactNode, Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import type { BottomLayerHandle } from '@/components/layers/BottomLayer';
import { BottomLayer } from '@/components/layers/BottomLayer';
import { useTheme } from '@/design/useTheme';
import { blurBehind } from '@/platform/blur';
import { useWindowSize } from '@/platform/window';
import { useInsets } from '@/stores/useDeviceStyleStore';

interface StudioLayerProps {
  ref?: Ref<BottomLayerHandle>;
  /** How much of an upright window it covers above the system's bar, in percent. */
  share?: number;
  children: ReactNode;
}

/** The ground of all layers of the studio. The camera's picture shows through it. */
export function StudioLayer({ ref, share = 40, children }: StudioLayerProps) {
  const { theme } = useTheme();
  const { right, bottom } = useInsets();
  const { height } = useWindowSize();
  const backgroundColor = theme['background/bgPrimaryAlpha90'];
  const ground = [blurBehind(10), { backgroundColor, paddingRight: right, paddingBottom: bottom }];
  return (
    <BottomLayer ref={ref} openHeightBottom={`${share + (bottom / height) * 100}%`} openHeightRight="45%">
      <View style={[styles.content, ground]}>{children}</View>
    </BottomLayer>
  );
}

const styles = StyleSheet.create({ content: { flex: 1, paddingTop: 12 } });
