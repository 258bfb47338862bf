import { useCallback, useRef } from 'react';
import type { View } from 'react-native';
import { useShallow } from 'zustand/react/shallow';
import { ViewCover } from '@/features/player/ViewCover';
import { FloatingPlayer } from '@/features/player/FloatingPlayer';
import { vodView } from '@/features/player/floatingViews';
import { usePhoneInterruptions } from '@/features/player/usePhoneInterruptions';
import { usePlayerLeave } from '@/features/player/usePlayerLeave';
import { usePageLogger } from '@/hooks/usePageLogger';
import { getViewHandle } from '@/native/getViewHandle';
import { useVodInfoStore } from '@/stores/useVodInfoStore';
import { useVodMediaStore } from '@/stores/useVodMediaStore';
import { DeletedVideo } from '../components/DeletedVideo';
import { RelatedVideos } from '../components/RelatedVideos';
import { VodOverlay } from '../components/VodOverlay';
import { VodPlayer } from '../components/VodPlayer';
import { useDoubleTapSeek } from '../hooks/useDoubleTapSeek';
import { useViewingLogs } from '../hooks/useViewingLogs';
import { useVodControls } from '../hooks/useVodControls';
import { useVodInfo } from '../hooks/useVodInfo';
import type { VodPlayerSheetsHandle } from '../sheets/VodPlayerSheets';
import { VodPlayerSheets } from '../sheets/VodPlayerSheets';
import { pause } from '../togglePlay';

/** The replay or the clip being watched, with others like it. */
export function VodScreen() {
  const vodViewRef = useRef<View>(null);
  const getVodViewId = useCallback(() => getViewHandle(vodViewRef), []);
  const { channelId, playStart, playerAlertType, isDeleteVideo, isRefused } = useVodInfoStore(
    useShallow(({ channelId, playStart, playerAlertType, isDeleteVideo, isBlock, isStop }) => ({
      channelId,
      playStart,
      playerAlertType,
      isDeleteVideo,
      isRefused: isBlock || isStop,
    })),
  );
  const sheets = useRef<VodPlayerSheetsHandle>(null);
  const isPlay = useVodMediaStore((state) => state.isPlay);
  const isInitVideoLoading = useVodMediaStore((state) => state.isInitVideoLoading);

  const controls = useVodControls();
  const { handleResetScreenActive, handleResetScreenDismiss, handlePIPModePlayerScreen } = controls;
  const info = useVodInfo({ handleResetScreenDismiss });
  const doubleTap = useDoubleTapSeek();
  useViewingLogs();
  usePageLogger(`/video/${channelId}`);
  usePhoneInterruptions(pause);
  usePlayerLeave(vodView);

  if (isDeleteVideo) return <DeletedVideo />;
  if (isRefused) return <ViewCover>{info.renderStatusAlert()}</ViewCover>;
  return (
    <>
      <FloatingPlayer
        ref={vodViewRef}
        view={vodView}
        controls={controls}
        hasAlert={playerAlertType !== undefined}
        {...doubleTap}
        player={
          <VodPlayer
            isPlay={isPlay}
            playStart={playStart}
            getVodViewId={getVodViewId}
            handleWatchAgree={info.handleWatchAgree}
            handleReconnecting={info.handleReconnecting}
            handleDismissView={vodView.handleDismissView}
            handleEntryPlayerScreen={vodView.handleEntryPlayerScreen}
            handleResetScreenActive={handleResetScreenActive}
            handleResetScreenDismiss={handleResetScreenDismiss}
            onPictureInPictureStatusChanged={vodView.onPictureInPictureStatusChanged}
          />
        }
        overlay={!isInitVideoLoading && <VodOverlay {...{ info, sheets, handlePIPModePlayerScreen }} />}
      >
        {(!playerAlertType || playerAlertType === 'age-limit') && <RelatedVideos actions={info.actions} />}
      </FloatingPlayer>
      <VodPlayerSheets ref={sheets} />
      {info.renderFollowAlert()}
    </>
  );
}
