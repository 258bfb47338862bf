import type { RefObject } from 'react';
import { useShallow } from 'zustand/react/shallow';
import { BcViewerText } from '@/features/chat/streamInfo';
import { useSdkStore } from '@/features/chat/useSdkStore';
import { liveView } from '@/features/player/floatingViews';
import { PlayerOverlay } from '@/features/player/PlayerOverlay';
import type { ChannelActions } from '@/features/player/useChannelActions';
import { useStableHandlers } from '@/hooks/useStableHandlers';
import { useLiveInfoStore } from '@/stores/useLiveInfoStore';
import type { LivePlayerHandle } from '../engines/LivePlayer.types';
import type { PlayerSheetsHandle } from './PlayerSheets';

interface Props {
  actions: ChannelActions;
  player: RefObject<LivePlayerHandle | null>;
  sheets: RefObject<PlayerSheetsHandle | null>;
  handlePIPModePlayerScreen: () => void;
  onClickSubscribe?: () => void;
}

function getShared() {
  const { title, channelId } = useLiveInfoStore.getState();
  return { title, path: channelId };
}

/** The buttons over the live picture. */
export function LiveOverlay({ actions, player, sheets, handlePIPModePlayerScreen, onClickSubscribe }: Props) {
  const relayTitle = useSdkStore(({ channelOption }) => channelOption.title);
  const { title, ...stream } = useLiveInfoStore(
    useShallow((state) => ({
      title: state.title,
      followersCount: state.totalFollowerCount,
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

  const handlers = useStableHandlers({
    onClickPlayerStateButton: () => player.current?.togglePlay(),
    onClickMoreButton: () => sheets.current?.openOptions(),
    onClickDebugButton: () => sheets.current?.openDebugMenu(),
  });

  return (
    <PlayerOverlay
      {...stream}
      {...handlers}
      view={liveView}
      actions={actions}
      getShared={getShared}
      title={relayTitle ?? title}
      ViewerText={BcViewerText}
      onClickPIPButton={handlePIPModePlayerScreen}
      onClickSubscribe={onClickSubscribe}
    />
  );
}
