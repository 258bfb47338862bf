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

/** The live view's sheets for gems. They stand apart so that the many answers they need don't redraw the player. */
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
