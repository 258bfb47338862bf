import type { RefObject } from 'react';
import { useEffect } from 'react';
import type { View } from 'react-native';
import { StreamApi } from '@/api/endpoints/StreamApi';
import { BroadcastModule } from '@/native/BroadcastModule';
import { getViewHandle } from '@/native/getViewHandle';
import type { StudioInitConfig } from '@/native/types';
import { settings } from '@/platform/settings';
import { useUserStore } from '@/stores/useUserStore';
import { BROADCAST_QUALITY } from '../state/studioConstants';
import { useBroadcastStore } from '../state/useBroadcastStore';
import { readInitResult } from './readInitResult';
import { readStoredCamera } from './readStoredCamera';

const HANDLE_INTERVAL = 50;

/** After so many looks, five seconds, the preview won't come any more. */
const MAX_LOOKS = 100;

async function waitForHandle(getCameraViewId: () => number | null, isOpen: () => boolean): Promise<number> {
  for (let look = 0; look < MAX_LOOKS && isOpen(); look++) {
    const handle = getCameraViewId();
    if (handle !== null) return handle;
    await new Promise((resolve) => setTimeout(resolve, HANDLE_INTERVAL));
  }
  throw new Error('The camera has no preview.');
}

async function getConfig(): Promise<StudioInitConfig> {
  const { cameraSide, isMirrored } = await readStoredCamera();
  const { broadcastSetting, broadcastInfo, setCameraSide, setInversionViewStatus } = useBroadcastStore.getState();
  setCameraSide(cameraSide);
  setInversionViewStatus(isMirrored);
  const { width, height, bitrate, type } = BROADCAST_QUALITY[broadcastSetting.quality];
  const isBackside = cameraSide === 'backside';
  return {
    camera_id: isBackside ? 0 : 1,
    is_backside: isBackside,
    enable_front_mirror: isMirrored,
    width,
    height,
    bitrate,
    resolution: type,
    title: broadcastInfo.title,
    id: useUserStore.getState().channel?.channelId ?? '',
    lock_check_count: 5,
    lock_check_ms: 50,
  };
}

async function startStudio(preview: RefObject<View | null>, isOpen: () => boolean) {
  const handle = await waitForHandle(() => getViewHandle(preview), isOpen);
  const config = await getConfig();
  if (!isOpen()) return;
  if (!BroadcastModule?.initStudio) throw new Error('There is no native studio.');
  BroadcastModule.initStudio(config, handle, (result) => {
    if (!isOpen()) return;
    const { isReady, isSupported60Fps } = readInitResult(result);
    const { setIsSupported60Fps, setInitStudioLoading, setIsFailCameraRender } = useBroadcastStore.getState();
    if (isSupported60Fps !== undefined) setIsSupported60Fps(isSupported60Fps);
    if (isReady) setInitStudioLoading(false);
    else setIsFailCameraRender(true);
  });
}

/** The stream key belongs to the member alone: it goes to the native studio and is kept nowhere else. */
async function setStreamUrl(isOpen: () => boolean) {
  const { streamKey } = await StreamApi.getStreamKey();
  if (!isOpen() || !streamKey) return;
  BroadcastModule?.setStreamUrl?.(settings.RTMP_URL + streamKey);
  useBroadcastStore.getState().setHasStreamUrl(true);
}

/** Starts the native studio on the preview. If that fails, the streamer is told, and can't go live. */
export function useStudioStart(preview: RefObject<View | null>) {
  useEffect(() => {
    let isMounted = true;
    const isOpen = () => isMounted;
    startStudio(preview, isOpen).catch((error: unknown) => {
      console.warn('sdk init error', String(error));
      if (isMounted) useBroadcastStore.getState().setIsFailCameraRender(true);
    });
    setStreamUrl(isOpen).catch((error: unknown) => console.warn('stream key', String(error)));
    return () => {
      isMounted = false;
      BroadcastModule?.releaseStudio?.();
    };
  }, [preview]);
}
