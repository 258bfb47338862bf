import { useTranslation } from 'react-i18next';
import { Icon } from '@/design/Icon';
import { Row } from '@/design/Row';
import { Text } from '@/design/Text';
import { formatPriceNumber } from '@/design/format/numbers';
import { IcoGemFill } from '@/design/icons';
import type { RankItemProps } from './RankItem';
import { RankItem } from './RankItem';

interface RankListItemProps extends RankItemProps {
  /** How many gems the sponsor has given. */
  score?: number;
}

export function RankListItem({ score, ...rank }: RankListItemProps) {
  const { i18n } = useTranslation();
  const isTop = rank.type !== 'top4-10';
  return (
    <Row alignItems="center" justifyContent="space-between" gap={12}>
      <RankItem {...rank} />
      <Row alignItems="center" gap={4}>
        <Icon icon={IcoGemFill} size={16} color={isTop ? 'fill/fillSecondary' : 'fill/fillTertiary'} />
        <Text type="body/b_sm_r" color={isTop ? 'label/labelPrimary' : 'label/labelSecondary'} numberOfLines={1}>
          {formatPriceNumber(score, i18n.language)}
        </Text>
      </Row>
    </Row>
  );
}
