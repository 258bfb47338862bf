import { ChannelSubscription } from '@/features/player/ChannelSubscription';
import { useLateHandle } from '@/hooks/useLateHandle';
import { useVodInfoStore } from '@/stores/useVodInfoStore';
import { useVodOpenLoginModalControls } from './useVodOpenLoginModalControls';

/** The way from a video to a subscription to its channel. */
export function useVodBillingInfo() {
  const gate = useVodOpenLoginModalControls();
  const channelId = useVodInfoStore((state) => state.channelId);
  const subscription = useLateHandle('open');
  return {
    handleSubscribeSheetShow: subscription.current.open,
    renderSubscribeGroup: () => (
      <ChannelSubscription ref={subscription.ref} gate={gate} channelId={channelId} subsLocation="VOD" />
    ),
  };
}
