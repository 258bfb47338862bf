import { useGetCheckGemPayPolicyQuery, useGetGemFirstPolicyQuery } from '@/api/queries/items';
import { useUserState } from '@/stores/useUserStore';
import type { PaidRoute } from './usePaidGates';
import { usePaidGates } from './usePaidGates';

interface Options {
  /** Who gets the gems. Without a streamer nothing is asked. */
  streamerChannelId: string;
  onPipModeNavigation: (route: PaidRoute) => void;
}

const titles = {
  notSold: 'itembilling.channelNotSupportGem',
  own: 'itembilling.supportGemsUsageDescription',
};

/** What may stand in the way of a gift, and of buying gems for one. */
export function useGemPolicy({ streamerChannelId, onPipModeNavigation }: Options) {
  const { channel } = useUserState();
  const open = useGetGemFirstPolicyQuery(streamerChannelId, channel?.channelId);
  const pay = useGetCheckGemPayPolicyQuery(streamerChannelId, channel?.channelId);
  const gates = usePaidGates({ answers: { open: open.data, pay: pay.data }, titles, onPipModeNavigation });
  return {
    channel,
    queries: [open, pay],
    checkOpenGemGiftPolicy: gates.checkOpen,
    checkPayPolicy: gates.checkPay,
    renderCheckOpenGemGiftAlert: gates.renderOpenAlert,
    renderCheckGemPayPolicyAlert: gates.renderPayAlert,
  };
}
