import type { RefObject } from 'react';
import { useShallow } from 'zustand/react/shallow';
import type { useVodCommentAndChat } from '@/features/comments/videoComments';
import { vodView } from '@/features/player/floatingViews';
import { PlayerOverlay } from '@/features/player/PlayerOverlay';
import type { ChannelActions } from '@/features/player/useChannelActions';
import { useStableHandlers } from '@/hooks/useStableHandlers';
import { useUserStore } from '@/stores/useUserStore';
import { useVodInfoStore } from '@/stores/useVodInfoStore';
import type { VodPlayerSheetsHandle } from '../sheets/VodPlayerSheets';
import { togglePlay } from '../hooks/togglePlay';
import { ProgressBar } from './ProgressBar';

interface Props {
  actions: ChannelActions;
  comments: ReturnType<typeof useVodCommentAndChat>;
  sheets: RefObject<VodPlayerSheetsHandle | null>;
  handlePIPModePlayerScreen: () => void;
  onClickSubscribe: () => void;
}

function getShared() {
  const { titleName, vodNo } = useVodInfoStore.getState();
  return { title: titleName, path: `video/${vodNo}` };
}

/** The buttons over the picture of a video. */
export function VodOverlay({ actions, comments, sheets, handlePIPModePlayerScreen, onClickSubscribe }: Props) {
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

  const handlers = useStableHandlers({
    onClickMoreButton: () => sheets.current?.openOptions(),
    onClickVideoClipButton: () => sheets.current?.openClip(),
  });

  return (
    <PlayerOverlay
      {...video}
      {...handlers}
      type="vod"
      view={vodView}
      actions={actions}
      getShared={getShared}
      ProgressBar={ProgressBar}
      isNormalUser={isNormalUser}
      existTextValue={comments.existTextValue}
      onClickPlayerStateButton={togglePlay}
      onClickPIPButton={handlePIPModePlayerScreen}
      onClickCancelCommentConfirm={comments.handleCancelCommentConfirm}
      onClickSubscribe={onClickSubscribe}
    />
  );
}
