import { StyleSheet } from 'react-native';
import { Icon } from '@/design/Icon';
import { Row } from '@/design/Row';
import { Text } from '@/design/Text';
import type { RankType } from './getRankIcon';
import { getRankIcon } from './getRankIcon';

export interface RankItemProps {
  type?: 'top3' | 'top4-10';
  rankType?: RankType;
  /** The sponsor's place, counted from 1. */
  rankingNumber?: number;
  nickName?: string;
}

/** A sponsor beside the sign of their place. */
export const RankItem = ({
  type = 'top3',
  rankType = 'monthly',
  rankingNumber = 0,
  nickName = '',
}: RankItemProps) => (
  <Row alignItems="center" gap={4} flexShrink={1}>
    <Icon icon={getRankIcon(rankType, rankingNumber)} size={28} />
    <Text
      type="body/b_sm_sb"
      color={type === 'top3' ? 'label/labelPrimary' : 'label/labelSecondary'}
      numberOfLines={1}
      style={styles.name}
    >
      {nickName}
    </Text>
  </Row>
);

const styles = StyleSheet.create({ name: { flexShrink: 1 } });
