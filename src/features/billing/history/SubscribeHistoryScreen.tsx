import type { SubscribeHistoryRecord } from '@/api/records/items';
import type { ChannelFilterProps } from './ChannelFilter';
import { ChannelFilter } from './ChannelFilter';
import { PaidList } from './PaidList';
import { SubscriptionHistoryItem } from './SubscriptionHistoryItem';

interface Props extends ChannelFilterProps {
  list?: SubscribeHistoryRecord[];
  onSubsDetailSelect: (record: SubscribeHistoryRecord) => void;
  onEndReached: () => void;
}

/** The channels that the member subscribes to, or did. */
export const SubscribeHistoryScreen = ({ list, onSubsDetailSelect, onEndReached, ...filter }: Props) => (
  <>
    <ChannelFilter {...filter} />
    <PaidList
      list={list}
      emptyText="itembilling.noSubscriptionHistory"
      renderEntry={(record) => (
        <SubscriptionHistoryItem subsInfo={record} onItemClick={() => onSubsDetailSelect(record)} />
      )}
      gap={8}
      onEndReached={onEndReached}
    />
  </>
);
