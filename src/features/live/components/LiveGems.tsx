import type { Ref } from 'react';
import { useImperativeHandle } from 'react';
import type { LiveBillingOptions } from '../hooks/useLiveBillingInfo';
import { useLiveBillingInfo } from '../hooks/useLiveBillingInfo';

export interface LiveGemsHandle {
  openGift: () => void;
  openRanking: () => void;
}

interface Props extends LiveBillingOptions {
  ref: Ref<LiveGemsHandle>;
}

/** Draws what the gems of the live view may open. It changes with many answers, of which the player needs none. */
export function LiveGems({ ref, ...player }: Props) {
  const gems = useLiveBillingInfo(player);
  useImperativeHandle(ref, () => ({
    openGift: gems.handleGemGiftSheetShow,
    openRanking: gems.handleBottomSheetLiveSponsorRanking,
  }));
  return (
    <>
      {gems.renderGiftGemGroup()}
      {gems.renderChargeGemGroup()}
      {gems.renderBottomSheetLiveSponsorRanking()}
    </>
  );
}
