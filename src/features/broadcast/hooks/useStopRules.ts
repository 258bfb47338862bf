import { useQueryClient } from '@tanstack/react-query';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { LiveStatus } from '@/features/chat/liveStatus';
import { isChatOf } from '@/features/chat/useSdkChat';
import { useSdkStore } from '@/features/chat/useSdkStore';
import { addBroadcastEventListener, BroadcastModule } from '@/native/BroadcastModule';
import { BROAD_EVENT_TYPE_FAILED_START_BROADCAST, BROAD_EVENT_TYPE_SCREEN_STATE_CHANGED } from '@/native/events';
import { network } from '@/platform/network';
import { useUserStore } from '@/stores/useUserStore';
import { accountEnds } from '../state/accountEnds';
import {
  BROAD_STOP_TYPE_DEVICE_LOCKED,
  BROAD_STOP_TYPE_ERROR_NETWORK_DISCONNECTED,
  BROAD_STOP_TYPE_REQUEST_BLACKLIST,
  BROAD_STOP_TYPE_REQUEST_FORCED_LOGOUT,
  BROAD_STOP_TYPE_REQUEST_SUSPEND_VIEWER,
  BROAD_STOP_TYPE_STREAMING_IS_ENDED,
  BROAD_STOP_TYPE_STREAMING_IS_FORCE_ENDED,
} from '../state/studioConstants';
import { useBroadcastStore } from '../state/useBroadcastStore';
import { stopStudio } from './stopStudio';

export type StopNotice = 'BROADCST_PROBLEM' | 'NETWORK_PROBLEM' | 'OFF_FORCE' | 'SIGNED_OUT' | 'OFF';

interface StatusRule {
  stopType: number;
  notice: StopNotice;
  /** It concerns the member, whatever is on the air. The others tell of one stream, which need not be the own one. */
  isOfAccount?: boolean;
}

const statusRules: { [Status in LiveStatus]?: StatusRule } = {
  VIEWER_SUSPENDED: { stopType: BROAD_STOP_TYPE_REQUEST_SUSPEND_VIEWER, notice: 'OFF_FORCE', isOfAccount: true },
  FORCED_LOGOUT: { stopType: BROAD_STOP_TYPE_REQUEST_FORCED_LOGOUT, notice: 'SIGNED_OUT', isOfAccount: true },
  BLACK: { stopType: BROAD_STOP_TYPE_REQUEST_BLACKLIST, notice: 'OFF_FORCE' },
  OFF_FORCE: { stopType: BROAD_STOP_TYPE_STREAMING_IS_FORCE_ENDED, notice: 'OFF_FORCE' },
  OFF: { stopType: BROAD_STOP_TYPE_STREAMING_IS_ENDED, notice: 'OFF' },
};

const isLive = () => useBroadcastStore.getState().startBroadcast;

/**
 * For the small window, which has no place for notices: whoever is signed out is off the air at once. The rules find the
 * same when the studio is large again, and tell.
 */
export function useSilentStop(isSmall: boolean) {
  const isMember = useUserStore(({ userInfo }) => Boolean(userInfo));
  const rule = useSdkStore(({ liveStatus }) => statusRules[liveStatus]);
  const isSignedOut = !isMember || rule?.isOfAccount;
  useEffect(() => {
    if (isSmall && isSignedOut) BroadcastModule?.stopBroadcast?.(BROAD_STOP_TYPE_REQUEST_FORCED_LOGOUT);
  }, [isSmall, isSignedOut]);
}

/** Ends the stream when the network, the phone, the service or the camera ends it, and says what has happened. */
export function useStopRules(onStop: (notice: StopNotice) => void) {
  const notify = useEffectEvent(onStop);
  const [isOffline, setIsOffline] = useState(false);
  const startBroadcast = useBroadcastStore((state) => state.startBroadcast);
  const isFailCameraRender = useBroadcastStore((state) => state.isFailCameraRender);
  const liveStatus = useSdkStore((state) => state.liveStatus);
  const isMember = useUserStore(({ userInfo }) => Boolean(userInfo));
  const channelId = useUserStore(({ channel }) => channel?.channelId ?? '');
  const client = useQueryClient();
  const isSignedOut = useRef(false);

  /** The notice that leads to the sign-out is the last: the session may end behind it. */
  const stop = useEffectEvent((stopType: number, notice: StopNotice) => {
    if (isSignedOut.current) return;
    isSignedOut.current = notice !== 'OFF';
    stopStudio(stopType);
    notify(notice);
  });

  useEffect(() => network.addListener(({ isConnected }) => setIsOffline(isConnected === false)), []);

  useEffect(() => {
    if (!isOffline) return;
    notify('NETWORK_PROBLEM');
    if (startBroadcast) stopStudio(BROAD_STOP_TYPE_ERROR_NETWORK_DISCONNECTED);
  }, [isOffline, startBroadcast]);

  useEffect(() => {
    const rule = statusRules[liveStatus];
    if (rule && (rule.isOfAccount || (isLive() && isChatOf(channelId)))) stop(rule.stopType, rule.notice);
  }, [liveStatus, channelId]);

  // Whichever query is refused first also ends the session, which tells no reason.
  useEffect(
    () =>
      client.getQueryCache().subscribe((event) => {
        if (event.type !== 'updated' || event.action.type !== 'error') return;
        const notice = accountEnds[event.action.error.code ?? ''];
        if (notice) stop(BROAD_STOP_TYPE_STREAMING_IS_FORCE_ENDED, notice);
      }),
    [client],
  );

  useEffect(() => {
    // A page that was loaded anew may not have read yet who the member is.
    if (!isMember && useUserStore.persist.hasHydrated()) stop(BROAD_STOP_TYPE_REQUEST_FORCED_LOGOUT, 'SIGNED_OUT');
  }, [isMember]);

  useEffect(() => {
    if (!isFailCameraRender) return;
    notify('BROADCST_PROBLEM');
    useBroadcastStore.getState().setIsFailCameraRender(false);
  }, [isFailCameraRender]);

  useEffect(
    () =>
      addBroadcastEventListener(({ type, payload }) => {
        if (type === BROAD_EVENT_TYPE_SCREEN_STATE_CHANGED && payload.isLocked) {
          useBroadcastStore.getState().cancelStart();
          if (isLive()) stopStudio(BROAD_STOP_TYPE_DEVICE_LOCKED);
        }
        if (type !== BROAD_EVENT_TYPE_FAILED_START_BROADCAST || !isLive()) return;
        stopStudio(BROAD_STOP_TYPE_STREAMING_IS_ENDED);
        notify('BROADCST_PROBLEM');
      }),
    [],
  );
}
