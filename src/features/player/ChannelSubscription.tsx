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

/** The way from a player to a subscription. It changes with many answers, of which the player itself needs none. */
export function ChannelSubscription({ ref, gate, channelId, subsLocation }: Props) {
  const { handleSubscribeSheetShow, renderSubscribeGroup } = useSubscribeInfo({
    subChannelId: channelId,
    subsLocation,
    onPipModeNavigation: gate.goTo,
  });
  useImperativeHandle(ref, () => ({ open: handleSubscribeSheetShow }));
  return renderSubscribeGroup();
}
