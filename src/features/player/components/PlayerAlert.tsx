import { StyleSheet, View } from 'react-native';
import { Row } from '@/design/Row';
import { Text } from '@/design/Text';
import { Button } from '@/design/buttons/Button';
import { useTheme } from '@/design/useTheme';

interface PlayerAlertProps {
  /** "b-type" has the left button alone. */
  type?: 'a-type' | 'b-type';
  title?: string;
  subTitle?: string;
  leftButtonText?: string;
  rightButtonText?: string;
  onClickLeftButton?: () => void;
  onClickRightButton?: () => void;
}

/** Stands in place of a picture that can't or may not be seen. */
export function PlayerAlert({
  type = 'a-type',
  title,
  subTitle,
  leftButtonText = '',
  rightButtonText = '',
  onClickLeftButton,
  onClickRightButton,
}: PlayerAlertProps) {
  const { theme } = useTheme();
  return (
    <View role="alert" style={[styles.panel, { backgroundColor: theme['background/bgPrimary'] }]}>
      <View>
        <Text type="heading/h_md_sb" color="label/labelPrimary" style={styles.text}>
          {title}
        </Text>
        <Text type="body/b_sm_r" color="label/labelTertiary" style={styles.text}>
          {subTitle}
        </Text>
      </View>
      <Row justifyContent="center" gap={8}>
        <Button size="32" hierarchy="tertiary" text={leftButtonText} onPress={() => onClickLeftButton?.()} />
        {type === 'a-type' && (
          <Button size="32" hierarchy="secondary" text={rightButtonText} onPress={() => onClickRightButton?.()} />
        )}
      </Row>
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 16, paddingHorizontal: 24 },
  text: { textAlign: 'center' },
});
