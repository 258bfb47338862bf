import type { ReactNode } from 'react';
import { useRef } from 'react';
import type { BottomLayerHandle } from '@/components/layers/BottomLayer';
import type { SheetHandle } from '@/components/sheets/Sheet';
import { useSdkStore } from '@/features/chat/useSdkStore';
import { endSession } from '@/stores/session';
import { BottomSheetBcParticipantList } from '../chat/BottomSheetBcParticipantList';
import { BottomLayerBroadcastCameraSetting } from '../settings/BottomLayerBroadcastCameraSetting';
import { BottomLayerEntrySetting } from '../settings/BottomLayerEntrySetting';
import { BROAD_STOP_TYPE_CLICK_END_BROADCAST } from '../state/studioConstants';
import { useBroadcastStore } from '../state/useBroadcastStore';
import { cameraControls } from './cameraControls';
import { stopStudio } from './stopStudio';
import { useBroadcastCloseScreen } from './useBroadcastCloseScreen';
import { useStopRules } from './useStopRules';
import { useStudioAlert } from './useStudioAlert';

const alerts = {
  CONFIRM_STREAM_END: {
    title: 'broadcast.comfirmStreamEndAlertTitle',
    desc: 'broadcast.comfirmStreamEndAlertTSubitle',
    question: { yes: 'broadcast.comfirmStreamEndAlertYesButtonText' },
  },
  BROADCST_PROBLEM: { title: 'broadcast.broadcastProblemAlertTitle' },
  NETWORK_PROBLEM: { title: 'broadcast.streamNetworkLimitAlertTitle' },
  OFF_FORCE: { title: 'common.accountOffForceAlertTitle' },
  SIGNED_OUT: { title: 'common.logoutMessage' },
  OFF: { title: 'common.streamEndAlertTitle' },
};

/** What the studio's top bar does: camera, settings, people, and every way in which the stream ends. */
export function useBroadcastTopControls() {
  const startBroadcast = useBroadcastStore((state) => state.startBroadcast);
  const broadcastInfo = useBroadcastStore((state) => state.broadcastInfo);
  const cameraSetting = useBroadcastStore((state) => state.cameraSetting);
  const participantList = useSdkStore((state) => state.participantList);
  const { handelBroadcastCloseScreenButton } = useBroadcastCloseScreen();
  const participants = useRef<SheetHandle>(null);
  const settings = useRef<BottomLayerHandle>(null);
  const camera = useRef<BottomLayerHandle>(null);

  const { showAlert, renderAlert } = useStudioAlert(alerts);
  const close = () => void handelBroadcastCloseScreenButton(true);
  const signOut = async () => {
    await endSession();
    close();
  };
  const ways = {
    BROADCST_PROBLEM: close,
    NETWORK_PROBLEM: close,
    OFF_FORCE: signOut,
    SIGNED_OUT: signOut,
    /** The studio stays open for the next stream. */
    OFF: undefined,
  };
  useStopRules((notice) => showAlert(notice, ways[notice]));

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
    onClickEndBroadcast: () => showAlert('CONFIRM_STREAM_END', () => stopStudio(BROAD_STOP_TYPE_CLICK_END_BROADCAST)),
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
    renderBroadcastTopControlsAlert: renderAlert,
  };
}
