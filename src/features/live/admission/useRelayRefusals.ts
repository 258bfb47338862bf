import { useEffect } from 'react';
import { useSdkStore } from '@/features/chat/useSdkStore';
import { useLiveInfoStore } from '@/stores/useLiveInfoStore';

/** Keeps a block, a suspension or a forced sign-out that the chat relay reports, as long as the live view is open. */
export function useRelayRefusals() {
  const liveStatus = useSdkStore((state) => state.liveStatus);
  useEffect(() => {
    const { updateLiveInfo } = useLiveInfoStore.getState();
    if (liveStatus === 'BLACK') updateLiveInfo('isBlock', true);
    if (liveStatus === 'VIEWER_SUSPENDED') updateLiveInfo('isSuspended', true);
    if (liveStatus === 'FORCED_LOGOUT' || liveStatus === 'VIEWER_SUSPENDED') updateLiveInfo('isOffForce', true);
  }, [liveStatus]);
}
