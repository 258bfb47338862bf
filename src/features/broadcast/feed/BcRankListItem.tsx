import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { Icon } from '@/design/Icon';
import { Row } from '@/design/Row';
import { Text } from '@/design/Text';
import { formatPriceNumber } from '@/design/format/numbers';
import type { Drawing } from '@/design/icons/drawing';

interface BcRankListItemProps {
  type: 'top3' | 'top4-10';
  /** The sign of the place; there is none past the tenth. */
  icon?: Drawing;
  nickName: string;
  /** How many gems the sponsor has given. */
  price: number;
}

/** One place of the studio's sponsor ranking. */
export function BcRankListItem({ type, icon, nickName, price }: BcRankListItemProps) {
  const { i18n } = useTranslation();
  const isTop = type === 'top3';
  return (
    <Row alignItems="center" gap={8} paddingVertical={8}>
      {icon && <Icon icon={icon} size={24} />}
      <Text type="body/b_sm_r_lhs" color={isTop ? 'label/labelPrimary' : 'label/labelSecondary'} style={styles.name}>
        {nickName}
      </Text>
      <Text type="body/b_sm_r" color={isTop ? 'label/labelSecondary' : 'label/labelTertiary'} numberOfLines={1}>
        {formatPriceNumber(price, i18n.language)}
      </Text>
    </Row>
  );
}

const styles = StyleSheet.create({ name: { flex: 1 } });
