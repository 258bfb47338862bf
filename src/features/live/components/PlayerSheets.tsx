import type { Ref, RefObject } from 'react';
import { useImperativeHandle, useRef } from 'react';
import { useTranslation } from 'react-i18next';
import type { ReportSheetHandle } from '@/components/sheets/BottomSheetVideoReport';
import type { SheetHandle } from '@/components/sheets/Sheet';
import { useToast } from '@/design/toast/useToast';
import { useStableHandlers } from '@/hooks/useStableHandlers';
import { settings } from '@/platform/settings';
import type { QualityOption } from '@/stores/qualityOption';
import { useLiveInfoStore } from '@/stores/useLiveInfoStore';
import { useLiveMediaStore } from '@/stores/useLiveMediaStore';
import { getLivePlaylist } from '../engines/getLivePlaylist';
import type { LivePlayerHandle, PlayerDebugAction } from '../engines/LivePlayer.types';
import { useLiveOpenLoginModalControls } from '../hooks/useLiveOpenLoginModalControls';
import { BottomSheetDebugModal } from '../sheets/BottomSheetDebugModal';
import { BottomSheetLiveQulitySetting } from '../sheets/BottomSheetLiveQulitySetting';
import { BottomSheetLiveReport } from '../sheets/BottomSheetLiveReport';
import { BottomSheetLiveThreeDot } from '../sheets/BottomSheetLiveThreeDot';

export interface PlayerSheetsHandle {
  openOptions: () => void;
  openDebugMenu: () => void;
}

interface Props {
  ref: Ref<PlayerSheetsHandle>;
  player: RefObject<LivePlayerHandle | null>;
}

/** What the buttons over the live picture open. */
export function PlayerSheets({ ref, player }: Props) {
  const { t } = useTranslation();
  const { addToast } = useToast();
  const { onCheckLoginUser } = useLiveOpenLoginModalControls();
  const channelId = useLiveInfoStore((state) => state.channelId);
  const screenQulity = useLiveMediaStore((state) => state.screenQulity);
  const options = useRef<SheetHandle>(null);
  const quality = useRef<SheetHandle>(null);
  const report = useRef<ReportSheetHandle>(null);
  const debug = useRef<SheetHandle>(null);

  useImperativeHandle(ref, () => ({
    openOptions: () => options.current?.present(),
    openDebugMenu: () => debug.current?.present(),
  }));

  const qualityHandlers = useStableHandlers({
    onChangeQualityValue(option: QualityOption) {
      useLiveMediaStore.getState().setScreenQulity(option);
      player.current?.selectQuality(option);
      const value = option.label.includes('Auto') ? 'Auto' : option.label;
      addToast({ message: t('live.liveQualitySettingSuccessToastMsg', { value }) });
    },
  });

  const openReport = async () => {
    if (await onCheckLoginUser()) report.current?.present();
    else options.current?.close();
  };

  const ask = (action: PlayerDebugAction) => () => player.current?.debug(action);

  return (
    <>
      {settings.APP_TYPE !== 'release' && (
        <BottomSheetDebugModal
          ref={debug}
          onClickBufferLog={ask('app-buffer-debugger-toggle')}
          onClickBufferPlayerStats={ask('app-playerStats')}
          onClickBufferEventHistory={ask('app-eventHistory')}
          onClickBufferResponseHistory={ask('app-responseHistory')}
          onClickBufferDumpLog={ask('app-dumpLog')}
          onClickBufferClearLog={ask('app-clearLog')}
        />
      )}
      <BottomSheetLiveThreeDot
        ref={options}
        screenQulity={screenQulity}
        onClickQualitySetting={() => quality.current?.present()}
        onClickReport={openReport}
      />
      <BottomSheetLiveQulitySetting ref={quality} m3u8Url={getLivePlaylist(channelId)} {...qualityHandlers} />
      <BottomSheetLiveReport ref={report} onAlreadyReported={() => options.current?.close()} />
    </>
  );
}
