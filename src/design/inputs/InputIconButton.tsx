import type { StyleProp, ViewStyle } from 'react-native';
import { StyleSheet } from 'react-native';
import { Icon } from '@/design/Icon';
import { PressArea } from '@/design/buttons/PressArea';
import type { Drawing } from '@/design/icons/drawing';

interface InputIconButtonProps {
  icon: Drawing;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
}

/** At the right end of the larger inputs, in line with the text beside it. */
export const InputIconButton = ({ icon, onPress, style }: InputIconButtonProps) => (
  <PressArea spokenName="Emoticons" onPress={() => onPress?.()} style={[styles.button, style]}>
    <Icon icon={icon} color="fill/fillSecondary" />
  </PressArea>
);

const styles = StyleSheet.create({ button: { paddingLeft: 12, paddingBottom: 10 } });
