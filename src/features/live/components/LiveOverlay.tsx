import type { RefObject } from 'react';
import { useTranslation } from 'react-i18next';
import { useShallow } from 'zustand/react/shallow';
import { useToast } from '@/design/toast/useToast';
import { BcViewerText } from '@/features/chat/streamInfo';
import { useSdkStore } from '@/features/chat/useSdkStore';
import { liveView } from '@/features/player/floatingViews';
import { PlayerControls } from '@/features/player/PlayerControls';
import { useStableHandlers } from '@/hooks/useStableHandlers';
import { settings } from '@/platform/settings';
import { onShare } from '@/platform/share';
import { useLiveInfoStore } from '@/stores/useLiveInfoStore';
import { useLiveMediaStore } from '@/stores/useLiveMediaStore';
import type { LivePlayerHandle } from '../engines/LivePlayer.types';
import type { useLiveInfo } from '../hooks/useLiveInfo';
import type { PlayerSheetsHandle } from './PlayerSheets';

interface Props {
  info: ReturnType<typeof useLiveInfo>;
  player: RefObject<LivePlayerHandle | null>;
  sheets: RefObject<PlayerSheetsHandle | null>;
  handlePIPModePlayerScreen: () => void;
  onClickSubscribe?: () => void;
}

/** The buttons over the live picture. */
export function LiveOverlay({ info, player, sheets, handlePIPModePlayerScreen, onClickSubscribe }: Props) {
  const { t } = useTranslation();
  const { addToast } = useToast();
  const relayTitle = useSdkStore(({ channelOption }) => channelOption.title);
  const { title, totalFollowerCount, ...stream } = useLiveInfoStore(
    useShallow((state) => ({
      title: state.title,
      totalFollowerCount: state.totalFollowerCount,
      channelId: state.channelId,
      nickname: state.nickname,
      channelProfileImg: state.channelProfileImg,
      streamStartDate: state.streamStartDate,
      playStart: state.playStart,
      isStreamer: state.isStreamer,
      isFollow: state.isFollow,
      isLike: state.isLike,
    })),
  );
  const media = useLiveMediaStore(
    useShallow(({ isFullScreen, isScreenLock, isPlay, isViewChat }) => ({
      isFullScreen,
      isScreenLock,
      isPlay,
      isViewChat,
    })),
  );
  const { setIsViewChat, setIsScreenLock } = useLiveMediaStore.getState();

  const handlers = useStableHandlers({
    onClickPlayerStateButton: () => player.current?.togglePlay(),
    onClickMoreButton: () => sheets.current?.openOptions(),
    onClickDebugButton: () => sheets.current?.openDebugMenu(),
    onClickScreenLockButton: () => setIsScreenLock(false),
    onClickShareButton: () =>
      onShare({
        title,
        url: `${settings.WEB_ORIGIN}/${stream.channelId}`,
        callback: () => addToast({ message: t('live.shareSuccessToastMsgText') }),
      }),
  });

  return (
    <PlayerControls
      {...stream}
      {...media}
      {...handlers}
      title={relayTitle ?? title}
      ViewerText={BcViewerText}
      followersCount={totalFollowerCount}
      onClickPIPButton={handlePIPModePlayerScreen}
      onClickLike={info.handleLike}
      onClickFollow={info.handleFollow}
      onClickSubscribe={onClickSubscribe}
      onClickViewChat={setIsViewChat}
      onClickFullScreenButton={liveView.handlePlayerFullScreen}
      onClickRestoreScreenButton={liveView.handleDisablePlayerFullScreen}
      onChannelInfoPress={info.handleChannelInfoPress}
    />
  );
}
