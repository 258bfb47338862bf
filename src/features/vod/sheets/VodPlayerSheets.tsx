import type { Ref } from 'react';
import { useImperativeHandle, useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { useShallow } from 'zustand/react/shallow';
import { useBottomSheetVideoReport } from '@/components/cards/menu/useBottomSheetVideoReport';
import type { SheetHandle } from '@/components/sheets/Sheet';
import { useToast } from '@/design/toast/useToast';
import { vodView } from '@/features/player/floatingViews';
import { resolveLabel } from '@/features/player/resolveLabel';
import type { QualityOption } from '@/stores/qualityOption';
import { useVodInfoStore } from '@/stores/useVodInfoStore';
import { useVodMediaStore } from '@/stores/useVodMediaStore';
import type { VodScreenSpeed } from '@/stores/vodPlayer';
import { BottomSheetClipCreation } from '../clips/BottomSheetClipCreation';
import { getVodPlaylist } from '../hooks/getVodPlaylist';
import { useVodOpenLoginModalControls } from '../hooks/useVodOpenLoginModalControls';
import { pause } from '../hooks/togglePlay';
import { BottomSheetVodQulitySetting } from './BottomSheetVodQulitySetting';
import { BottomSheetVodSpeedSetting } from './BottomSheetVodSpeedSetting';
import { BottomSheetVodThreeDot } from './BottomSheetVodThreeDot';

export interface VodPlayerSheetsHandle {
  openOptions: () => void;
  /** Pauses the video, and leaves full screen first. */
  openClip: () => void;
}

/** What the buttons over the picture of a video open. */
export function VodPlayerSheets({ ref }: { ref: Ref<VodPlayerSheetsHandle> }) {
  const { t } = useTranslation();
  const { addToast } = useToast();
  const { onCheckLoginUser } = useVodOpenLoginModalControls();
  const { channelId, vodNo, playlistKey, fileType, playerExposureType } = useVodInfoStore(
    useShallow(({ channelId, vodNo, playlistKey, fileType, playerExposureType }) => ({
      channelId,
      vodNo,
      playlistKey,
      fileType,
      playerExposureType,
    })),
  );
  const { screenQulity, screenSpeed, playerResolution } = useVodMediaStore(
    useShallow(({ screenQulity, screenSpeed, playerResolution }) => ({ screenQulity, screenSpeed, playerResolution })),
  );
  const options = useRef<SheetHandle>(null);
  const quality = useRef<SheetHandle>(null);
  const speed = useRef<SheetHandle>(null);
  const clip = useRef<SheetHandle>(null);
  const { bottomSheetVideoReportRef, renderBottomSheetVideoReport } = useBottomSheetVideoReport({
    idx: vodNo,
    channelId,
    videoType: fileType,
    reportType: 2,
  });

  useImperativeHandle(ref, () => ({
    openOptions: () => options.current?.present(),
    openClip() {
      pause();
      void vodView.handOver(() => clip.current?.present());
    },
  }));

  const changeQuality = (option: QualityOption) => {
    const { setIsInitVideoLoading, setReRenderVideoPlayerView, setScreenQulity } = useVodMediaStore.getState();
    setIsInitVideoLoading(true);
    setReRenderVideoPlayerView(true);
    setScreenQulity(option);
    setReRenderVideoPlayerView(false);
    quality.current?.close();
    const value = resolveLabel(option, playerResolution);
    addToast({ message: t('vod.vodQualitySettingSuccessToastMsg', { value }) });
  };

  const changeSpeed = (value: VodScreenSpeed) => {
    useVodMediaStore.getState().setScreenSpeed(value);
    speed.current?.close();
    addToast({ message: t('vod.vodSpeedSettingSuccessToastMsg', { value }) });
  };

  const openReport = async () => {
    if (await onCheckLoginUser()) bottomSheetVideoReportRef.current?.present();
    else options.current?.close();
  };

  return (
    <>
      <BottomSheetVodThreeDot
        ref={options}
        playerResolution={playerResolution}
        defaultValueScreenQuality={screenQulity}
        defaultValueScreenSpeed={screenSpeed}
        exposureType={playerExposureType}
        onClickQualitySetting={() => quality.current?.present()}
        onClickSpeedSetting={() => speed.current?.present()}
        onClickReport={() => void openReport()}
      />
      {channelId !== '' && vodNo > 0 && (
        <BottomSheetVodQulitySetting
          ref={quality}
          m3u8Url={getVodPlaylist(channelId, vodNo, playlistKey)}
          qualityValue={screenQulity}
          playerResolution={playerResolution}
          onChangeQualityValue={changeQuality}
        />
      )}
      <BottomSheetVodSpeedSetting ref={speed} speedValue={screenSpeed} onChangeSpeedValue={changeSpeed} />
      {renderBottomSheetVideoReport()}
      <BottomSheetClipCreation ref={clip} handleCloseBottomSheetClipCreation={() => clip.current?.close()} />
    </>
  );
}
