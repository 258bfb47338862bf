import { StyleSheet, View } from 'react-native';
import { Icon } from '@/design/Icon';
import type { PressAreaProps } from '@/design/buttons/PressArea';
import { PressArea } from '@/design/buttons/PressArea';
import type { Drawing } from '@/design/icons/drawing';
import type { SpokenName } from '@/i18n/spokenNames';

interface IconButtonProps extends Omit<PressAreaProps, 'children'> {
  icon: Drawing;
  spokenName: SpokenName;
}

export const IconButton = ({ icon, ...rest }: IconButtonProps) => (
  <PressArea {...rest}>
    {({ pressed }) => (
      <View style={[styles.area, pressed && styles.pressed]}>
        <Icon icon={icon} color="fill/fillPrimary" />
      </View>
    )}
  </PressArea>
);

const styles = StyleSheet.create({
  area: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.75 },
});
