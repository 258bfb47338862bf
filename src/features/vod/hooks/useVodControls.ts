import { vodView } from '@/features/player/floatingViews';
import { usePlayerBack } from '@/features/player/usePlayerBack';
import { usePlayerControls } from '@/features/player/usePlayerControls';

const { useMedia, handleDismissView, handleDisablePlayerFullScreen } = vodView;

/** The back key leaves full screen, and then closes the view, wherever it stands. */
function stepDown() {
  const { isFullScreen, isViewChat, setIsViewChat } = useMedia.getState();
  if (isFullScreen && isViewChat) setIsViewChat(false);
  else if (isFullScreen) void handleDisablePlayerFullScreen();
  else void handleDismissView();
  return true;
}

/** What fingers and the back key do to the video view. */
export function useVodControls() {
  usePlayerBack({ view: vodView, stepDown });
  return usePlayerControls(vodView);
}
