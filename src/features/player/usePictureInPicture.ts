import type { RefObject } from 'react';
import { useEffect, useEffectEvent } from 'react';
import type { LivePlayerHandle, LivePlayerProps } from '@/features/live/engines/LivePlayer.types';
import {
  NATIVE_EVENT_TYPE_PIP_STATUS_CHANGED,
  NATIVE_EVENT_TYPE_PIP_STATUS_ENDED,
  NATIVE_EVENT_TYPE_PLAYBACK_STATE_CHANGED,
} from '@/native/events';
import type { NativeEvent } from '@/native/events';
import { addPipEventListener, PIPModule } from '@/native/PIPModule';
import { IsAndroid } from '@/platform/system';
import { useLiveMediaStore } from '@/stores/useLiveMediaStore';
import { usePipState } from '@/stores/usePipStore';

interface Options extends Pick<
  LivePlayerProps,
  'getLiveViewId' | 'handleEntryPlayerScreen' | 'handleResetScreenDismiss' | 'isGemInAppBrowserRef'
> {
  player: RefObject<LivePlayerHandle | null>;
  hasAlert: boolean;
}

/** Lets Android go on with the stream in a small window when somebody leaves the application. */
export function usePictureInPicture({ player, hasAlert, ...view }: Options) {
  const { isCustomPip } = usePipState();

  const follow = useEffectEvent(({ type, payload }: NativeEvent) => {
    const { setIsMute, setIsPipMode } = useLiveMediaStore.getState();
    if (type === NATIVE_EVENT_TYPE_PLAYBACK_STATE_CHANGED) player.current?.togglePlay();
    if (type === NATIVE_EVENT_TYPE_PIP_STATUS_ENDED && payload.isStop && !view.isGemInAppBrowserRef?.current) {
      setIsMute(true);
      player.current?.pause();
    }
    if (type === NATIVE_EVENT_TYPE_PIP_STATUS_CHANGED) {
      if (payload.enterPip) view.handleResetScreenDismiss();
      else setIsMute(false);
      setIsPipMode(payload.enterPip === true);
      view.handleEntryPlayerScreen();
    }
  });

  useEffect(() => {
    if (!IsAndroid || !isCustomPip) return undefined;
    return addPipEventListener((event) => follow(event));
  }, [isCustomPip]);

  const setUp = useEffectEvent(() => PIPModule?.setupPip(view.getLiveViewId()));

  useEffect(() => {
    if (!IsAndroid || !isCustomPip || hasAlert) return undefined;
    setUp();
    return () => PIPModule?.releasePip();
  }, [isCustomPip, hasAlert]);
}
