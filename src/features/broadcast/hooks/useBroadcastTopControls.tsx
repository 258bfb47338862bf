import type { ReactNode } from 'react';
import { useRef } from 'react';
import type { BottomLayerHandle } from '@/components/layers/BottomLayer';
import type { SheetHandle } from '@/components/sheets/Sheet';
import { useSdkStore } from '@/features/chat/useSdkStore';
import { BottomSheetBcParticipantList } from '../chat/BottomSheetBcParticipantList';
import { StudioNotice } from '../components/StudioNotice';
import { BottomLayerBroadcastCameraSetting } from '../settings/BottomLayerBroadcastCameraSetting';
import { BottomLayerEntrySetting } from '../settings/BottomLayerEntrySetting';
import { useBroadcastStore } from '../state/useBroadcastStore';
import { cameraControls } from './cameraControls';
import { useBroadcastCloseScreen } from './useBroadcastCloseScreen';

/** What the studio's top bar does: camera, settings, people, and the end of the stream. */
export function useBroadcastTopControls() {
  const startBroadcast = useBroadcastStore((state) => state.startBroadcast);
  const broadcastInfo = useBroadcastStore((state) => state.broadcastInfo);
  const cameraSetting = useBroadcastStore((state) => state.cameraSetting);
  const participantList = useSdkStore((state) => state.participantList);
  const { handelBroadcastCloseScreenButton } = useBroadcastCloseScreen();
  const participants = useRef<SheetHandle>(null);
  const settings = useRef<BottomLayerHandle>(null);
  const camera = useRef<BottomLayerHandle>(null);

  const whenReady = (layer: typeof camera) => () => {
    if (!useBroadcastStore.getState().initStudioLoading) layer.current?.expand();
  };

  return {
    onClickCamerSetting: whenReady(camera),
    onClickSetting: whenReady(settings),
    onClickChipBcParticipant() {
      useSdkStore.getState().sdk?.channel.getViewers();
      participants.current?.present();
    },
    onClickEndBroadcast: () => useBroadcastStore.getState().setNotice('CONFIRM_STREAM_END'),
    onClikCloseButton: () => void handelBroadcastCloseScreenButton(),
    renderBottomSheetBcParticipantList: () => (
      <BottomSheetBcParticipantList
        ref={participants}
        streamerListData={participantList.streamer}
        managerListData={participantList.manager}
        vipListData={participantList.vip}
        activeViewrListData={participantList.active}
      />
    ),
    renderBottomLayerEntrySetting: (infoCard: ReactNode) => (
      <BottomLayerEntrySetting ref={settings} live={startBroadcast} {...{ broadcastInfo, infoCard }} />
    ),
    renderBottomLayerBroadcastCameraSetting: () => (
      <BottomLayerBroadcastCameraSetting ref={camera} cameraSetting={cameraSetting} {...cameraControls} />
    ),
    renderBroadcastTopControlsAlert: () => <StudioNotice />,
  };
}
