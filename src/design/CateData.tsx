import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import type { BoxProps } from './Box';
import { formatNumberCateData } from './format/numbers';
import { Row } from './Row';
import { Text } from './Text';

interface CateDataProps extends Omit<BoxProps, 'flexDirection'> {
  type?: 'followers' | 'streaming' | 'watching';
  value?: number;
}

/** A count and what it counts: "12.3K Followers". */
export function CateData({ type = 'followers', value, style, ...rest }: CateDataProps) {
  const { t } = useTranslation();
  const isOne = type === 'followers' && !!value && value < 2;
  return (
    <Row alignItems="center" {...rest} style={[styles.count, style]}>
      <Text type="body/b_sm_r" color="label/labelSecondary" style={styles.number}>
        {formatNumberCateData(value)}
      </Text>
      <Text type="body/b_sm_r" color="label/labelTertiary">
        {t(isOne ? 'common.follower' : `common.${type}`)}
      </Text>
    </Row>
  );
}

const styles = StyleSheet.create({
  count: { alignSelf: 'flex-start' },
  number: { marginRight: 4 },
});
