import { StyleSheet, View } from 'react-native';
import Cat from '@/assets/images/cat.jpeg';
import { Icon } from '@/design/Icon';
import { Text } from '@/design/Text';
import type { PressAreaProps } from '@/design/buttons/PressArea';
import { PressArea } from '@/design/buttons/PressArea';
import { IcoLockLine } from '@/design/icons';
import { useTheme } from '@/design/useTheme';
import { Picture } from '@/platform/image';

interface ButtonEmoteProps extends Pick<PressAreaProps, 'onPress' | 'disabled'> {
  /** A locked emoticon can still be pressed; the caller decides what happens. */
  state?: 'enabled' | 'lock';
  type?: 'emoticon' | 'emoji';
  size?: string;
  imageEmoteUri?: string;
  emojiItem?: string;
}

export function ButtonEmote({
  state = 'enabled',
  type = 'emoticon',
  size = '36',
  imageEmoteUri,
  emojiItem = '',
  ...press
}: ButtonEmoteProps) {
  const { theme } = useTheme();
  const side = Number(size);
  return (
    <PressArea {...press} spokenName="Emoticon" aria-label={emojiItem || undefined} style={styles.cell}>
      {({ pressed }) => (
        <View style={[styles.cell, pressed && { backgroundColor: theme['action/actActivePrimary'] }]}>
          {type === 'emoji' ? (
            <Text color="label/labelPrimary" style={{ fontSize: side, lineHeight: side * 1.2 }}>
              {emojiItem}
            </Text>
          ) : (
            <View style={[styles.picture, { width: side, height: side }]}>
              <Picture source={imageEmoteUri ? { uri: imageEmoteUri } : Cat} style={StyleSheet.absoluteFill} />
              {state === 'lock' && (
                <View style={[styles.veil, { backgroundColor: theme['grey/alpha/highDarkAlpha60'] }]}>
                  <Icon icon={IcoLockLine} size={20} color="fill/fillFixedLight" />
                </View>
              )}
            </View>
          )}
        </View>
      )}
    </PressArea>
  );
}

const styles = StyleSheet.create({
  cell: { width: 48, height: 48, alignItems: 'center', justifyContent: 'center', borderRadius: 8 },
  picture: { borderRadius: 4, overflow: 'hidden' },
  veil: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});
