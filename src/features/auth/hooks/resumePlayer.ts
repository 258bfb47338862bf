import type { QueryClient } from '@tanstack/react-query';
import type { SignInResult } from '@/api/records/account';
import { useSdkStore } from '@/features/chat/useSdkStore';
import { liveView, vodView } from '@/features/player/floatingViews';
import { DeviceInfo } from '@/platform/device';
import { useLiveInfoStore } from '@/stores/useLiveInfoStore';
import { useLiveVisibleStore } from '@/stores/useLiveVisibleStore';
import { usePipStore } from '@/stores/usePipStore';
import { useVodInfoStore } from '@/stores/useVodInfoStore';
import { useVodVisibleStore } from '@/stores/useVodVisibleStore';

/** The chat goes on under the member's name. Nobody waits for it: a relay that can't follow stops no sign-in. */
async function identifyToRelay({ accessToken, channel }: SignInResult) {
  try {
    const clientId = await DeviceInfo.deviceId;
    const viewerId = channel?.channelId ?? '';
    await useSdkStore.getState().sdk?.channel.changeToken({ clientId, token: accessToken, viewerId });
  } catch (error) {
    console.warn('chat relay: sign-in', String(error));
  }
}

/** Brings the floating player back to full size, for the member now. Tells whether there is one. */
export function resumePlayer(result: SignInResult, client: QueryClient): boolean {
  const refresh = (...queryKey: unknown[]) => void client.invalidateQueries({ queryKey });

  if (useVodVisibleStore.getState().isVodVisible) {
    const { channelId, vodNo } = useVodInfoStore.getState();
    void identifyToRelay(result);
    refresh('vod-channel-info', channelId);
    refresh('vod-detail', vodNo);
    vodView.handleEntryPlayerScreen();
    return true;
  }

  if (useLiveVisibleStore.getState().isLiveVisible) {
    const { channelId } = useLiveInfoStore.getState();
    if (useSdkStore.getState().sdk?.channel.isIn()) void identifyToRelay(result);
    refresh('stream-channel-info', channelId);
    refresh('stream-detail', channelId);
    liveView.handleEntryPlayerScreen();
    usePipStore.getState().setIsCustomPip(true);
    return true;
  }

  return false;
}
