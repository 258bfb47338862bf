import type { GemChargingRecord } from '@/api/records/billing';
import { GemChargingHistoryItem } from './GemChargingHistoryItem';
import { PaidList } from './PaidList';
import type { PossessGemProfileProps } from './PossessGemProfile';
import { PossessGemProfile } from './PossessGemProfile';

interface Props extends PossessGemProfileProps {
  list?: GemChargingRecord[];
  isLost: boolean;
  onEndReached: () => void;
}

/** The gems that the member has bought. */
export const ChargeHistoryScreen = ({ list, isLost, onEndReached, ...purse }: Props) => (
  <>
    <PossessGemProfile {...purse} />
    <PaidList
      list={list}
      isLost={isLost}
      emptyText="itembilling.noGemPurchaseHistory"
      keyOf={({ orderNo }) => orderNo}
      renderEntry={(record) => <GemChargingHistoryItem gemInfo={record} />}
      dateOf={({ payDate }) => payDate}
      gap={32}
      onEndReached={onEndReached}
    />
  </>
);
