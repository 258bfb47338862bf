import type { SubscribeHistoryRecord } from '@/api/records/items';
import type { ChannelFilterProps } from './ChannelFilter';
import { ChannelFilter } from './ChannelFilter';
import { PaidList } from './PaidList';
import { SubscriptionHistoryItem } from './SubscriptionHistoryItem';

interface Props extends ChannelFilterProps {
  list?: SubscribeHistoryRecord[];
  isLost: boolean;
  onSubsDetailSelect: (record: SubscribeHistoryRecord) => void;
  onEndReached: () => void;
}

/** The channels that the member subscribes to, or did. */
export const SubscribeHistoryScreen = ({ list, isLost, onSubsDetailSelect, onEndReached, ...filter }: Props) => (
  <>
    <ChannelFilter {...filter} />
    <PaidList
      list={list}
      isLost={isLost}
      emptyText="itembilling.noSubscriptionHistory"
      renderEntry={(record) => (
        <SubscriptionHistoryItem subsInfo={record} onItemClick={() => onSubsDetailSelect(record)} />
      )}
      gap={8}
      onEndReached={onEndReached}
    />
  </>
);
