import { StyleSheet } from 'react-native';
import { Column } from './Column';
import { Icon } from './Icon';
import { IcoError } from './icons';
import { Text } from './Text';

export const EmptyBox = ({ text = '' }: { text?: string }) => (
  <Column alignItems="center" justifyContent="center" paddingVertical={40} paddingHorizontal={12}>
    <Icon icon={IcoError} size={48} color="fill/fillQuaternary" style={styles.icon} />
    <Text type="body/b_sm_r" color="label/labelQuaternary" style={styles.text}>
      {text}
    </Text>
  </Column>
);

const styles = StyleSheet.create({
  icon: { marginBottom: 8 },
  text: { textAlign: 'center' },
});
