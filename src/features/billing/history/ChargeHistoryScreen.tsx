import type { GemChargingRecord } from '@/api/records/billing';
import { GemChargingHistoryItem } from './GemChargingHistoryItem';
import { PaidList } from './PaidList';
import type { PossessGemProfileProps } from './PossessGemProfile';
import { PossessGemProfile } from './PossessGemProfile';

interface Props extends PossessGemProfileProps {
  list?: GemChargingRecord[];
  onEndReached: () => void;
}

/** The gems that the member has bought. */
export const ChargeHistoryScreen = ({ list, onEndReached, ...purse }: Props) => (
  <>
    <PossessGemProfile {...purse} />
    <PaidList
      list={list}
      emptyText="itembilling.noGemPurchaseHistory"
      keyOf={({ orderNo }) => orderNo}
      renderEntry={(record) => <GemChargingHistoryItem gemInfo={record} />}
      dateOf={({ payDate }) => payDate}
      gap={32}
      onEndReached={onEndReached}
    />
  </>
);
