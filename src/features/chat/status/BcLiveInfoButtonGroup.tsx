import { useGetStreamInfoLiveQuery } from '@/api/queries/streams';
import { ButtonLike } from '@/components/player/ButtonLike';
import { Icon } from '@/design/Icon';
import { Row } from '@/design/Row';
import { Text } from '@/design/Text';
import { formatViewerCount } from '@/design/format/numbers';
import { IcoParticipant } from '@/design/icons';
import { useLike } from './useLike';

interface BcLiveInfoButtonGroupProps {
  channelId: string;
  isLike: boolean;
  /** Answers whether the like may change. Sending it is the caller's. */
  onClickLike: () => Promise<boolean>;
}

/** How many watch a stream, and how many like it. */
export function BcLiveInfoButtonGroup({ channelId, isLike, onClickLike }: BcLiveInfoButtonGroupProps) {
  const { data } = useGetStreamInfoLiveQuery(channelId);
  const { isLiked, likeCount, press } = useLike({ isLike, likeCnt: data?.likeCnt, onClickLike });
  return (
    <Row alignItems="center" gap={8}>
      <Row alignItems="center" gap={4}>
        <Icon icon={IcoParticipant} size={16} color="fill/fillSecondary" />
        <Text type="body/b_sm_sb" color="label/labelSecondary">
          {formatViewerCount(data?.viewer)}
        </Text>
      </Row>
      <ButtonLike size="32" isLike={isLiked} count={likeCount} onPress={press} />
    </Row>
  );
}
