import { liveView } from '@/features/player/floatingViews';
import { usePlayerBack } from '@/features/player/usePlayerBack';
import type { useLiveControls } from './useLiveControls';

interface Options {
  controls: ReturnType<typeof useLiveControls>;
  isEmoticonKeyboard: boolean;
  onChatTouch: () => void;
}

/** The back key turns the live view into the mini player. After that the key belongs to the screen below. */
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
