import type { RefObject } from 'react';
import { useTranslation } from 'react-i18next';
import { useShallow } from 'zustand/react/shallow';
import { useToast } from '@/design/toast/useToast';
import type { useVodCommentAndChat } from '@/features/comments/videoComments';
import { vodView } from '@/features/player/floatingViews';
import { PlayerControls } from '@/features/player/PlayerControls';
import { useStableHandlers } from '@/hooks/useStableHandlers';
import { settings } from '@/platform/settings';
import { onShare } from '@/platform/share';
import { useUserStore } from '@/stores/useUserStore';
import { useVodInfoStore } from '@/stores/useVodInfoStore';
import { useVodMediaStore } from '@/stores/useVodMediaStore';
import type { useVodInfo } from '../hooks/useVodInfo';
import type { VodPlayerSheetsHandle } from '../sheets/VodPlayerSheets';
import { togglePlay } from '../togglePlay';
import { ProgressBar } from './ProgressBar';

interface Props {
  info: ReturnType<typeof useVodInfo>;
  comments: ReturnType<typeof useVodCommentAndChat>;
  sheets: RefObject<VodPlayerSheetsHandle | null>;
  handlePIPModePlayerScreen: () => void;
  onClickSubscribe: () => void;
}

const { setIsScreenLock, setIsViewChat } = useVodMediaStore.getState();

const unlock = () => setIsScreenLock(false);

/** The buttons over the picture of a video. */
export function VodOverlay({ info, comments, sheets, handlePIPModePlayerScreen, onClickSubscribe }: Props) {
  const { t } = useTranslation();
  const { addToast } = useToast();
  const isNormalUser = useUserStore(({ userInfo }) => userInfo?.userRole === 1);
  const video = useVodInfoStore(
    useShallow((state) => ({
      channelId: state.channelId,
      nickname: state.nickName,
      channelProfileImg: state.channelProfileImg,
      title: state.titleName,
      followersCount: state.totalFollowerCount,
      isFollow: state.isFollow,
      isStreamer: state.isStreamer,
      isLike: state.isLike,
      exposureType: state.playerExposureType,
      fileType: state.fileType,
      playStart: state.playStart,
    })),
  );
  const media = useVodMediaStore(
    useShallow(({ isFullScreen, isScreenLock, isPlay, isViewChat }) => ({
      isFullScreen,
      isScreenLock,
      isPlay,
      isViewChat,
    })),
  );

  const handlers = useStableHandlers({
    onClickMoreButton: () => sheets.current?.openOptions(),
    onClickVideoClipButton: () => sheets.current?.openClip(),
    onClickShareButton() {
      const { titleName, vodNo } = useVodInfoStore.getState();
      return onShare({
        title: titleName,
        url: `${settings.WEB_ORIGIN}/video/${vodNo}`,
        callback: () => addToast({ message: t('live.shareSuccessToastMsgText') }),
      });
    },
  });

  return (
    <PlayerControls
      {...video}
      {...media}
      {...handlers}
      type="vod"
      ProgressBar={ProgressBar}
      isNormalUser={isNormalUser}
      existTextValue={comments.existTextValue}
      onClickPlayerStateButton={togglePlay}
      onClickPIPButton={handlePIPModePlayerScreen}
      onClickScreenLockButton={unlock}
      onClickViewChat={setIsViewChat}
      onClickCancelCommentConfirm={comments.handleCancelCommentConfirm}
      onClickLike={info.handleLike}
      onClickFollow={info.handleFollow}
      onClickSubscribe={onClickSubscribe}
      onClickFullScreenButton={vodView.handlePlayerFullScreen}
      onClickRestoreScreenButton={vodView.handleDisablePlayerFullScreen}
      onChannelInfoPress={info.handleChannelInfoPress}
    />
  );
}
