import { StyleSheet, View } from 'react-native';
import { Text } from '@/design/Text';
import type { PressAreaProps } from '@/design/buttons/PressArea';
import { PressArea } from '@/design/buttons/PressArea';
import { toReach } from '@/design/buttons/toReach';
import { useTheme } from '@/design/useTheme';

interface ChatChannelNameProps extends Omit<PressAreaProps, 'children'> {
  channelName?: string;
}

/** The author of a comment. */
export function ChatChannelName({ channelName, style, ...rest }: ChatChannelNameProps) {
  const { theme } = useTheme();
  return (
    <PressArea hitSlop={toReach(24)} {...rest} style={[styles.surface, style]}>
      {({ pressed }) => (
        <View style={[styles.layer, pressed && { backgroundColor: theme['action/actActivePrimary'] }]}>
          <Text type="body/b_sm_sb" color="label/labelPrimary" numberOfLines={1}>
            {channelName}
          </Text>
        </View>
      )}
    </PressArea>
  );
}

const styles = StyleSheet.create({
  surface: { alignSelf: 'flex-start', maxWidth: '100%', borderRadius: 6, overflow: 'hidden' },
  layer: { height: 24, justifyContent: 'center', paddingHorizontal: 4 },
});
