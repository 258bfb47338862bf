import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import type { BoxProps } from '@/design/Box';
import { Row } from '@/design/Row';
import { Text } from '@/design/Text';
import type { ButtonProps } from '@/design/buttons/Button';
import { Button } from '@/design/buttons/Button';
import { IcoFilter } from '@/design/icons';

interface BottomSheetTitleGroupProps extends Omit<BoxProps, 'children' | 'flexDirection'> {
  title?: string;
  onClickFilterIcon?: ButtonProps['onPress'];
}

export function BottomSheetTitleGroup({ title = '', onClickFilterIcon, ...rest }: BottomSheetTitleGroupProps) {
  const { t } = useTranslation();
  return (
    <Row alignItems="center" justifyContent="space-between" width="100%" paddingVertical={8} {...rest}>
      <Text type="heading/h_lg_sb" color="fill/fillPrimary" style={styles.title}>
        {title}
      </Text>
      <Button
        type="clear"
        size="40"
        icon={IcoFilter}
        aria-label={t('broadcast.bottomModalNewsFeedFilterTitle')}
        onPress={onClickFilterIcon}
        alignSelf="center"
      />
    </Row>
  );
}

const styles = StyleSheet.create({ title: { flex: 1, marginRight: 8 } });
