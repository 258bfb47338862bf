import type { ReactNode, Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import type { BottomLayerHandle } from '@/components/layers/BottomLayer';
import { BottomLayer } from '@/components/layers/BottomLayer';
import { useTheme } from '@/design/useTheme';
import { blurBehind } from '@/platform/blur';

interface StudioLayerProps {
  ref?: Ref<BottomLayerHandle>;
  /** How much of an upright window it covers, in percent. */
  share?: number;
  /** It opens over another layer, whose texts would show through; and a second blur would take most of the frames. */
  isOnLayer?: boolean;
  children: ReactNode;
}

/** The ground of all layers of the studio. The camera's picture shows through the first one. */
export function StudioLayer({ ref, share = 40, isOnLayer = false, children }: StudioLayerProps) {
  const { theme } = useTheme();
  const ground = isOnLayer
    ? { backgroundColor: theme['background/bgPrimary'] }
    : [blurBehind(10), { backgroundColor: theme['background/bgPrimaryAlpha90'] }];
  return (
    <BottomLayer ref={ref} openHeightBottom={`${share}%`} openHeightRight="45%">
      <View style={[styles.content, ground]}>{children}</View>
    </BottomLayer>
  );
}

const styles = StyleSheet.create({ content: { flex: 1, paddingTop: 12 } });
