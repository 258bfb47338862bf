import { StyleSheet } from 'react-native';
import { Text } from '@/design/Text';
import { PressArea } from '@/design/buttons/PressArea';
import { Checkbox } from '@/design/choices/Checkbox';

interface AgreementRowProps {
  name: string;
  text: string;
  value: boolean;
  onChange: (value: boolean) => void;
}

/** A sentence to agree to. The whole row is pressed. */
export const AgreementRow = ({ name, text, value, onChange }: AgreementRowProps) => (
  <PressArea role="checkbox" aria-checked={value} onPress={() => onChange(!value)} style={styles.row}>
    <Checkbox type="circle" name={name} value={value} aria-hidden />
    <Text type="body/b_md_r" color="label/labelPrimary" style={styles.text}>
      {text}
    </Text>
  </PressArea>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: 8, paddingVertical: 4 },
  text: { flex: 1 },
});
