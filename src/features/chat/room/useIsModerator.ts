import { useLiveInfoStore } from '@/stores/useLiveInfoStore';
import { useIsSignedIn } from '@/stores/useUserStore';
import { useSdkStore } from '../useSdkStore';

/** Channels of this role are open to the service's admins too. */
const ROLE_WITH_ADMINS = 2;

/** Whether the viewer of the live stream gets the tools that keep order in its chat. */
export function useIsModerator(): boolean {
  const isSignedIn = useIsSignedIn();
  const isManager = useSdkStore((state) => state.isManager);
  const isResponsible = useLiveInfoStore(
    ({ isStreamer, isAdmin, streamerChannelInfo }) =>
      isStreamer || (isAdmin && streamerChannelInfo.channelRole === ROLE_WITH_ADMINS),
  );
  return isSignedIn && (isManager || isResponsible);
}
