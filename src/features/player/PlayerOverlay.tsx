import { useTranslation } from 'react-i18next';
import { useShallow } from 'zustand/react/shallow';
import { useToast } from '@/design/toast/useToast';
import { useStableHandlers } from '@/hooks/useStableHandlers';
import { settings } from '@/platform/settings';
import { onShare } from '@/platform/share';
import { PlayerControls } from './PlayerControls';
import type { PlayerControlsProps } from './PlayerControls.types';
import type { FloatingView } from './state/createFloatingView';
import type { ChannelActions } from './useChannelActions';

/** The values that the view's own media store provides. */
type ViewProps = 'isFullScreen' | 'isScreenLock' | 'isPlay' | 'isViewChat';
type ViewHandlers = 'onClickFullScreenButton' | 'onClickRestoreScreenButton';

interface Props extends Omit<PlayerControlsProps, ViewProps | ViewHandlers> {
  view: FloatingView;
  actions: ChannelActions;
  /** What a press on "Share" tells of, and its place on the web site. */
  getShared: () => { title: string; path: string };
}

/** The controls of a floating view, with the handlers that streams and videos share. */
export function PlayerOverlay({ view, actions, getShared, ...controls }: Props) {
  const { t } = useTranslation();
  const { addToast } = useToast();
  const { setIsViewChat, ...media } = view.useMedia(
    useShallow(({ isFullScreen, isScreenLock, isPlay, isViewChat, setIsViewChat }) => ({
      isFullScreen,
      isScreenLock,
      isPlay,
      isViewChat,
      setIsViewChat,
    })),
  );

  const handlers = useStableHandlers({
    onClickScreenLockButton: () => view.useMedia.getState().setIsScreenLock(false),
    onClickShareButton() {
      const { title, path } = getShared();
      return onShare({
        title,
        url: `${settings.WEB_ORIGIN}/${path}`,
        callback: () => addToast({ message: t('live.shareSuccessToastMsgText') }),
      });
    },
  });

  return (
    <PlayerControls
      {...controls}
      {...media}
      {...handlers}
      onClickViewChat={setIsViewChat}
      onClickLike={actions.handleLike}
      onClickFollow={actions.handleFollow}
      onClickFullScreenButton={view.handlePlayerFullScreen}
      onClickRestoreScreenButton={view.handleDisablePlayerFullScreen}
      onChannelInfoPress={actions.handleChannelInfoPress}
    />
  );
}
