import { StyleSheet } from 'react-native';
import { Text } from '@/design/Text';
import { MarkArea } from './MarkArea';
import { RadioIcon } from './RadioIcon';

interface RadioTextProps {
  value?: boolean;
  displayName?: string;
  name?: string;
  disabled?: boolean;
  onPress?: (name: string) => void;
}

export const RadioText = ({ value = false, displayName, name = '', disabled, onPress }: RadioTextProps) => (
  <MarkArea
    role="radio"
    aria-checked={value}
    disabled={disabled}
    onPress={onPress && (() => onPress(name))}
    style={styles.row}
  >
    <RadioIcon value={value} />
    <Text type="label/lb_md_r" color="label/labelPrimary" style={styles.text}>
      {displayName}
    </Text>
  </MarkArea>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  text: { flexShrink: 1, marginLeft: 8 },
});
