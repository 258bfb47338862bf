import { BlurView } from 'expo-blur';
import { StyleSheet, View } from 'react-native';
import { Avatar } from '@/design/Avatar';
import { Icon } from '@/design/Icon';
import { PressArea } from '@/design/buttons/PressArea';
import { IconEditFill } from '@/design/icons';
import { useTheme } from '@/design/useTheme';
import { LoadingPlayer } from './LoadingPlayer';

export interface ImageEditProps {
  /** An address or a file of the device. */
  imageUri?: string;
  onEdit?: () => void;
  /** The picture is on its way. */
  isLoading?: boolean;
}

export function ImageEdit({ imageUri, onEdit, isLoading = false }: ImageEditProps) {
  const { theme, themeType } = useTheme();
  return (
    <PressArea spokenName="Edit picture" onPress={() => onEdit?.()} style={styles.area}>
      {({ pressed }) => (
        <View style={pressed && styles.pressed}>
          <Avatar size="100" imageUri={imageUri} />
          {isLoading && (
            <LoadingPlayer style={[styles.loading, { backgroundColor: theme['background/bgSecondaryAlpha30'] }]} />
          )}
          <BlurView intensity={50} tint={themeType} style={styles.badge}>
            <View style={[styles.icon, { backgroundColor: theme['container/ctnBgSecondaryAlpha60'] }]}>
              <Icon icon={IconEditFill} size={20} color="fill/fillPrimary" />
            </View>
          </BlurView>
        </View>
      )}
    </PressArea>
  );
}

const styles = StyleSheet.create({
  area: { width: 100, height: 100 },
  pressed: { opacity: 0.2 },
  loading: { position: 'absolute', borderRadius: 100 / 3 },
  badge: { position: 'absolute', right: -2, bottom: -2, width: 40, height: 40, borderRadius: 20, overflow: 'hidden' },
  icon: { width: 40, height: 40, alignItems: 'center', justifyContent: 'center' },
});
