import { useEffect } from 'react';
import {
  EVENT_TYPE_DEVICE_IS_FOLD,
  FOLDABLE_DEVICE_STATE_FULL_OPENED,
  FOLDABLE_DEVICE_STATE_HALF_OPENED,
  NATIVE_EVENT_TYPE_FOLDABLE_PHONE_STATE,
} from '@/native/events';
import { addKivoEventListener, KivoNativeModule } from '@/native/KivoNativeModule';
import { parseRecord } from '@/native/parseNativeEvent';
import { IsAndroid } from '@/platform/system';
import { useDeviceStyleStore } from '@/stores/useDeviceStyleStore';

function setPosture(posture?: number) {
  if (posture === FOLDABLE_DEVICE_STATE_FULL_OPENED) useDeviceStyleStore.setState({ isFoldFullOpen: true });
  if (posture === FOLDABLE_DEVICE_STATE_HALF_OPENED) useDeviceStyleStore.setState({ isFoldFullOpen: false });
}

/** Follows whether the phone folds and how far it is open. It reports changes while `useFoldReports` is in use. */
export function useFoldableState() {
  useEffect(() => {
    if (IsAndroid) {
      KivoNativeModule.isFolderDevice?.((text) => {
        const isFoldDevice = parseRecord(text)?.isFoldable === EVENT_TYPE_DEVICE_IS_FOLD;
        if (isFoldDevice) useDeviceStyleStore.setState({ isFoldDevice });
      });
      KivoNativeModule.getScreenCheckInFoldable?.(setPosture);
    }
    return addKivoEventListener(({ type, payload }) => {
      if (type === NATIVE_EVENT_TYPE_FOLDABLE_PHONE_STATE) setPosture(payload.status);
    });
  }, []);
}
