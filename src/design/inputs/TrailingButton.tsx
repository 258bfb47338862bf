import { StyleSheet } from 'react-native';
import { Icon } from '@/design/Icon';
import { PressArea } from '@/design/buttons/PressArea';
import type { Drawing } from '@/design/icons/drawing';
import type { ColorKey } from '@/design/tokens';
import type { SpokenName } from '@/i18n/spokenNames';

interface TrailingButtonProps {
  label: SpokenName;
  icon: Drawing;
  color?: ColorKey;
  isHidden?: boolean;
  onPress?: () => void;
}

/** The tab key skips these buttons: most show only while the input has the focus, which the key would take from it. */
export const TrailingButton = ({ label, icon, color, isHidden = false, onPress }: TrailingButtonProps) => (
  <PressArea spokenName={label} tabIndex={-1} onPress={onPress} style={[styles.button, isHidden && styles.hidden]}>
    <Icon icon={icon} color={color} />
  </PressArea>
);

const styles = StyleSheet.create({
  button: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  hidden: { opacity: 0 },
});
