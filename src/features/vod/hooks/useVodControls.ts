import { useEffect } from 'react';
import { vodView } from '@/features/player/floatingViews';
import { usePlayerBack } from '@/features/player/usePlayerBack';
import { usePlayerControls } from '@/features/player/usePlayerControls';
import { useVodVideoStore } from '@/stores/useVodVideoStore';

interface Options {
  isEmoticonKeyboard: boolean;
  onChatTouch: () => void;
  /** One step back in the comments. False when none are open. */
  stepBack: () => boolean;
}

const { useMedia, snapPoint, handleDismissView, handleDisablePlayerFullScreen } = vodView;

/** What fingers and the back key do to the video view. */
export function useVodControls({ isEmoticonKeyboard, onChatTouch, stepBack }: Options) {
  const { screenActive, ...controls } = usePlayerControls(vodView);
  const { handleResetScreenDismiss } = controls;
  const isFullScreen = useMedia((state) => state.isFullScreen);
  const isDragProgressing = useVodVideoStore((state) => state.isDragProgressing);

  // Entering and leaving full screen hides the chat and the controls.
  useEffect(() => {
    useMedia.getState().setIsViewChat(false);
    handleResetScreenDismiss();
  }, [isFullScreen, handleResetScreenDismiss]);

  /** The back key closes the comments first, then full screen, then the view. The mini player closes at once. */
  const stepDown = () => {
    const isMini = snapPoint.value === 1;
    if (!isMini && stepBack()) return true;
    if (useMedia.getState().isFullScreen) void handleDisablePlayerFullScreen();
    else void handleDismissView();
    return true;
  };
  usePlayerBack({ view: vodView, isEmoticonKeyboard, onChatTouch, stepDown });

  // The seek bar stays as long as a finger holds it.
  return { ...controls, screenActive: screenActive || isDragProgressing };
}
