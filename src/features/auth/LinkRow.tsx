import { StyleSheet } from 'react-native';
import { Row } from '@/design/Row';
import { Text } from '@/design/Text';
import { ButtonText } from '@/design/buttons/ButtonText';

interface Props {
  hint: string;
  link: string;
  onPress: () => void;
}

/** A question with the way that answers it. */
export const LinkRow = ({ hint, link, onPress }: Props) => (
  <Row alignItems="center" justifyContent="center" gap={8}>
    <Text type="body/b_sm_r" color="label/labelTertiary">
      {hint}
    </Text>
    <ButtonText size="sm" text={link} onPress={onPress} style={styles.link} />
  </Row>
);

/** As high as a thumb needs it. */
const styles = StyleSheet.create({ link: { paddingVertical: 12 } });
