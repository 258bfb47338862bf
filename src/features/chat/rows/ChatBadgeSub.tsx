import { View } from 'react-native';
import type { SubscribeStyleInfo } from '@/api/records/items';
import { Picture } from '@/platform/image';
import { badgeGap, badgeStyle } from './badgeStyle';
import { getMonthBadge } from './getMonthBadge';

interface ChatBadgeSubProps {
  subscribeMonth: number;
  subscribeStyleInfo?: SubscribeStyleInfo;
}

/** The channel's badge for the months of a subscription. */
export function ChatBadgeSub({ subscribeMonth, subscribeStyleInfo }: ChatBadgeSubProps) {
  const address = getMonthBadge(subscribeMonth, subscribeStyleInfo?.BadgeInfo);
  if (address === undefined) return null;
  return (
    <>
      {address ? (
        <Picture source={{ uri: address }} recyclingKey={address} style={badgeStyle} />
      ) : (
        <View style={badgeStyle} />
      )}
      <View style={badgeGap} />
    </>
  );
}
