import type { GemGiftRecord } from '@/api/records/billing';
import type { ChannelFilterProps } from './ChannelFilter';
import { ChannelFilter } from './ChannelFilter';
import { GemGiftHistoryItem } from './GemGiftHistoryItem';
import { PaidList } from './PaidList';
import type { PossessGemProfileProps } from './PossessGemProfile';
import { PossessGemProfile } from './PossessGemProfile';

interface Props extends PossessGemProfileProps, ChannelFilterProps {
  list?: GemGiftRecord[];
  isLost: boolean;
  onEndReached: () => void;
}

/** The gems that the member has given away. */
export const GiftHistoryScreen = ({
  list,
  isLost,
  possessGem,
  onGemChargeSheetShow,
  onEndReached,
  ...filter
}: Props) => (
  <>
    <PossessGemProfile possessGem={possessGem} onGemChargeSheetShow={onGemChargeSheetShow} />
    <ChannelFilter {...filter} />
    <PaidList
      list={list}
      isLost={isLost}
      emptyText="itembilling.noGemGiftHistory"
      renderEntry={(record) => <GemGiftHistoryItem gemInfo={record} />}
      dateOf={({ giftDate }) => giftDate}
      gap={16}
      onEndReached={onEndReached}
    />
  </>
);
