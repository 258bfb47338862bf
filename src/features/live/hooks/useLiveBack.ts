import { liveView } from '@/features/player/floatingViews';
import { usePlayerBack } from '@/features/player/usePlayerBack';
import type { useLiveControls } from './useLiveControls';

interface Options {
  controls: ReturnType<typeof useLiveControls>;
  isEmoticonKeyboard: boolean;
  onChatTouch: () => void;
}

/** The back key leads from full screen to the mini player; then it is the screen's again. */
export function useLiveBack({ controls, isEmoticonKeyboard, onChatTouch }: Options) {
  const { screenActive, handlePIPModePlayerScreen } = controls;

  const stepDown = () => {
    if (liveView.useMedia.getState().isFullScreen) void liveView.handOver(handlePIPModePlayerScreen);
    else if (liveView.isMiniAtRest() && !screenActive) return false;
    else handlePIPModePlayerScreen();
    return true;
  };

  usePlayerBack({ view: liveView, isEmoticonKeyboard, onChatTouch, stepDown });
}
