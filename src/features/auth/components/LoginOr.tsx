import { StyleSheet, View } from 'react-native';
import { Row } from '@/design/Row';
import { Text } from '@/design/Text';
import { useTheme } from '@/design/useTheme';

/** Stands between the main way to sign in and the others. */
export function LoginOr() {
  const { theme } = useTheme();
  const line = <View style={[styles.line, { backgroundColor: theme['stroke/strokePrimary'] }]} />;
  return (
    <Row alignItems="center" gap={12}>
      {line}
      <Text type="body/b_sm_r" color="label/labelTertiary">
        or
      </Text>
      {line}
    </Row>
  );
}

const styles = StyleSheet.create({ line: { flex: 1, height: 1 } });
