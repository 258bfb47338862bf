import type { Ref } from 'react';
import { useImperativeHandle } from 'react';
import { useSubscribeInfo } from '@/features/billing/useSubscribeInfo';
import type { createLoginGate } from './createLoginGate';

export interface ChannelSubscriptionHandle {
  open: () => void;
}

interface Props {
  ref: Ref<ChannelSubscriptionHandle>;
  gate: ReturnType<typeof createLoginGate>;
  /** Whose stream or video is being watched. */
  channelId: string;
  subsLocation: 'LIVE' | 'VOD';
}

/** A player's sheets for subscriptions. They stand apart so that the many answers they need don't redraw the player. */
export function ChannelSubscription({ ref, gate, channelId, subsLocation }: Props) {
  const { handleSubscribeSheetShow, renderSubscribeGroup } = useSubscribeInfo({
    subChannelId: channelId,
    subsLocation,
    onPipModeNavigation: gate.goTo,
  });
  useImperativeHandle(ref, () => ({ open: handleSubscribeSheetShow }));
  return renderSubscribeGroup();
}
