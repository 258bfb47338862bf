import { appWindow, onPhoneSignal, phone } from '@/platform/browser/phone';
import { IsAndroid, pixelRatio } from '@/platform/system';
import { windowSize } from '@/platform/window';
import {
  NATIVE_EVENT_TYPE_PIP_STATUS_CHANGED,
  NATIVE_EVENT_TYPE_PIP_STATUS_ENDED,
  NATIVE_EVENT_TYPE_PLAYBACK_STATE_CHANGED,
  NATIVE_EVENT_TYPE_SCREEN_SIZE_CHANGED,
} from './events';
import type { AddNativeEventListener, PIPModule as Module } from './types';

/** As on Android the whole application goes on in a small window, which the phone frame draws. */
export const PIPModule: Module | undefined = IsAndroid
  ? {
      setupPip: () => appWindow.setState({ canFloat: true }),
      releasePip: () => appWindow.setState({ canFloat: false }),
      changePlaybackState: (isPlaying) => appWindow.setState({ isPlaying }),
    }
  : undefined;

export const addPipEventListener: AddNativeEventListener = (listener) => {
  const removals = [
    phone.subscribe(
      ({ isFloating }) => isFloating,
      (enterPip) => {
        listener({ type: NATIVE_EVENT_TYPE_PIP_STATUS_CHANGED, payload: { enterPip } });
        const isClosed = !enterPip && phone.getState().appState === 'background';
        if (isClosed) listener({ type: NATIVE_EVENT_TYPE_PIP_STATUS_ENDED, payload: { isStop: true } });
      },
    ),
    onPhoneSignal('playPressed', () =>
      listener({
        type: NATIVE_EVENT_TYPE_PLAYBACK_STATE_CHANGED,
        payload: { state: !appWindow.getState().isPlaying },
      }),
    ),
    windowSize.addListener(({ width, height }) =>
      listener({
        type: NATIVE_EVENT_TYPE_SCREEN_SIZE_CHANGED,
        payload: { width: width * pixelRatio, height: height * pixelRatio },
      }),
    ),
  ];
  return () => removals.forEach((remove) => remove());
};
