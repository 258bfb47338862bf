import type { CameraSide } from '../state/createBroadcastSlice';
import { sendStudioAction } from '../state/sendStudioAction';
import {
  getCameraMirrorAction,
  getCameraStateChangeAction,
  getCameraToggleAction,
  getFlashAction,
  getMuteAction,
} from '../state/studioActions';
import { useBroadcastStore } from '../state/useBroadcastStore';

/** Switches the camera and the microphone: each function tells the native studio, and keeps the store in step. */
export const cameraControls = {
  /** The mirror belongs to the front camera, the light to the back one. Each is switched off with its camera. */
  onChangeCameraSide(cameraSide: CameraSide) {
    const isBackside = cameraSide === 'backside';
    if (isBackside) cameraControls.onChangeUseInversionView(false);
    else cameraControls.onChangeUseFlash(false);
    sendStudioAction(getCameraToggleAction(isBackside));
    useBroadcastStore.getState().setCameraSide(cameraSide);
  },
  onChangeMic(isOn: boolean) {
    sendStudioAction(getMuteAction(!isOn));
    useBroadcastStore.getState().setMicStatus(isOn);
  },
  onChangeCameraView(isShown: boolean) {
    sendStudioAction(getCameraStateChangeAction(isShown));
    useBroadcastStore.getState().setCameraViewStatus(isShown);
  },
  onChangeUseFlash(isOn: boolean) {
    sendStudioAction(getFlashAction(isOn));
    useBroadcastStore.getState().setFlashStatus(isOn);
  },
  onChangeUseInversionView(isOn: boolean) {
    sendStudioAction(getCameraMirrorAction(isOn));
    useBroadcastStore.getState().setInversionViewStatus(isOn);
  },
};
