import { useCallback, useEffect, useRef, useState } from 'react';
import type { View } from 'react-native';
import { useGetVodInfoDetailQuery } from '@/api/queries/videos';
import { signIn } from '@/api/testSignIn';
import { Text } from '@/design/Text';
import { Toast } from '@/design/toast/Toast';
import { FloatingPlayer } from '@/features/player/FloatingPlayer';
import { vodView } from '@/features/player/floatingViews';
import { PlayerControls } from '@/features/player/PlayerControls';
import { usePlayerControls } from '@/features/player/usePlayerControls';
import { ProgressBar } from '@/features/vod/components/ProgressBar';
import { getVodPlaylist } from '@/features/vod/hooks/getVodPlaylist';
import type { VodPlayerSheetsHandle } from '@/features/vod/sheets/VodPlayerSheets';
import { VodPlayerSheets } from '@/features/vod/sheets/VodPlayerSheets';
import { loadCategories } from '@/hooks/categories/loadCategories';
import { Video } from '@/platform/video';
import type { VideoHandle } from '@/platform/video/types';
import { useVodInfoStore } from '@/stores/useVodInfoStore';
import { useVodMediaStore } from '@/stores/useVodMediaStore';
import { useVodVideoStore } from '@/stores/useVodVideoStore';
import { useVodVisibleStore } from '@/stores/useVodVisibleStore';

const query = new URLSearchParams(window.location.search);
const vodNo = Number(query.get('vod') ?? 104);

/** The least that a seek bar and the sheets ask of a player. */
function Player() {
  const { isPlay, screenSpeed } = useVodMediaStore();
  const channelId = useVodInfoStore((state) => state.channelId);
  const { setVideoPlayerRef, setVideoDuration, setVideoCurrentTime, setIsVideoLoading } = useVodVideoStore.getState();
  const handle = useCallback((video: VideoHandle | null) => setVideoPlayerRef(video ?? undefined), [setVideoPlayerRef]);
  return (
    <Video
      ref={handle}
      source={{ uri: getVodPlaylist(channelId, vodNo) }}
      paused={!isPlay}
      rate={screenSpeed}
      style={{ width: '100%', height: '100%' }}
      onLoad={({ duration, ...size }) => {
        setVideoDuration(duration);
        useVodMediaStore.getState().setPlayerResolution(size);
      }}
      onBuffer={() => setIsVideoLoading(false)}
      onProgress={(time) => !useVodVideoStore.getState().isVideoLoading && setVideoCurrentTime(time)}
    />
  );
}

function VideoView() {
  const view = useRef<View>(null);
  const sheets = useRef<VodPlayerSheetsHandle>(null);
  // The controls stay in sight, however busy the machine is.
  const controls = { ...usePlayerControls(vodView), screenActive: true };
  const { isFullScreen, isScreenLock, isPlay, isViewChat, setIsPlay, setIsViewChat } = useVodMediaStore();
  const channelId = useVodInfoStore((state) => state.channelId);
  return (
    <>
      <FloatingPlayer
        ref={view}
        view={vodView}
        controls={controls}
        hasAlert={false}
        onPress={() => undefined}
        player={<Player />}
        overlay={
          <PlayerControls
            {...{ isFullScreen, isScreenLock, isPlay, isViewChat, channelId }}
            type="vod"
            playStart
            ProgressBar={ProgressBar}
            onClickPlayerStateButton={() => setIsPlay(!isPlay)}
            onClickMoreButton={() => sheets.current?.openOptions()}
            onClickVideoClipButton={() => sheets.current?.openClip()}
            onClickViewChat={setIsViewChat}
            onClickFullScreenButton={vodView.handlePlayerFullScreen}
            onClickRestoreScreenButton={vodView.handleDisablePlayerFullScreen}
          />
        }
      >
        <Text color="label/labelPrimary">Below the video</Text>
      </FloatingPlayer>
      <VodPlayerSheets ref={sheets} />
    </>
  );
}

/** A video with its seek bar and its sheets. `&vod=104&as=bob` opens one of bob's for himself. */
export default function VideoPieces() {
  const [isIn, setIsIn] = useState(false);
  const { data } = useGetVodInfoDetailQuery(isIn ? vodNo : undefined);
  useEffect(() => {
    const enter = async () => {
      const member = query.get('as');
      if (member) await signIn(member);
      await loadCategories();
      setIsIn(true);
    };
    void enter();
    useVodVisibleStore.getState().setIsVodVisible(true);
  }, []);
  useEffect(() => {
    if (data) useVodInfoStore.getState().setVodInfo(data as never);
  }, [data]);
  return (
    <>
      {data && <VideoView />}
      <Toast />
    </>
  );
}
