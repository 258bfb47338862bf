import { StyleSheet, View } from 'react-native';
import { Column } from '@/design/Column';
import { Row } from '@/design/Row';
import { Text } from '@/design/Text';
import { useTheme } from '@/design/useTheme';

interface DescriptionTextListProps {
  textList?: string[];
  size?: 'md' | 'sm';
}

export function DescriptionTextList({ textList = [], size = 'md' }: DescriptionTextListProps) {
  const { theme } = useTheme();
  return (
    <Column gap={4}>
      {textList.map((text, index) => (
        <Row key={index} alignItems="flex-start" gap={4}>
          <View style={[styles.bullet, { backgroundColor: theme['fill/fillTertiary'] }]} />
          <Text type={`body/b_${size}_r`} color="label/labelTertiary" style={styles.text}>
            {text}
          </Text>
        </Row>
      ))}
    </Column>
  );
}

const styles = StyleSheet.create({
  bullet: { width: 3, height: 3, borderRadius: 1.5, marginTop: 9 },
  text: { flexShrink: 1 },
});
