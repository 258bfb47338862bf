import { StyleSheet } from 'react-native';
import { Icon } from '@/design/Icon';
import { Row } from '@/design/Row';
import { Text } from '@/design/Text';
import type { Drawing } from '@/design/icons/drawing';
import { useTheme } from '@/design/useTheme';

interface ProviderBoxProps {
  icon?: Drawing;
  text: string;
}

/** With which provider the member has signed up, and when. */
export function ProviderBox({ icon, text }: ProviderBoxProps) {
  const { theme } = useTheme();
  return (
    <Row alignItems="center" gap={8} style={[styles.box, { backgroundColor: theme['container/ctnBgSecondary'] }]}>
      {icon && <Icon icon={icon} size={24} />}
      <Text type="body/b_md_sb" color="label/labelPrimary" style={styles.text}>
        {text}
      </Text>
    </Row>
  );
}

const styles = StyleSheet.create({
  box: { padding: 16, borderRadius: 12 },
  text: { flexShrink: 1 },
});
