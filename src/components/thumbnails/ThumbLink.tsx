import { StyleSheet, View } from 'react-native';
import { Text } from '@/design/Text';
import type { PressAreaProps } from '@/design/buttons/PressArea';
import { PressArea } from '@/design/buttons/PressArea';
import type { TypographyKey } from '@/design/tokens';
import { useTheme } from '@/design/useTheme';

type ThumbLinkSize = 'sm' | 'md';

interface ThumbLinkProps extends Omit<PressAreaProps, 'children'> {
  size?: ThumbLinkSize;
  text?: string;
  numberOfLine?: number;
}

export const getThumbLinkText = (size: ThumbLinkSize): TypographyKey =>
  size === 'md' ? 'callToAction/cta_md_r' : 'callToAction/cta_sm_r';

export function ThumbLink({ size = 'sm', text, numberOfLine, style, ...rest }: ThumbLinkProps) {
  const { theme } = useTheme();
  return (
    <PressArea role="link" {...rest} style={[styles.surface, style]}>
      {({ pressed }) => (
        <View style={[styles.layer, pressed && { backgroundColor: theme['action/actActiveSecondary'] }]}>
          <Text type={getThumbLinkText(size)} color="label/labelTertiary" numberOfLines={numberOfLine}>
            {text}
          </Text>
        </View>
      )}
    </PressArea>
  );
}

const styles = StyleSheet.create({
  surface: { alignSelf: 'flex-start', paddingTop: 2, paddingBottom: 4, overflow: 'hidden' },
  layer: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
});
