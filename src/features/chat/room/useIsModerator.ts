import { useIsSignedIn } from '@/stores/useUserStore';
import { useSdkStore } from '../useSdkStore';

/** Channels of this role are open to the service's admins too. */
const ROLE_WITH_ADMINS = 2;

interface Relation {
  isStreamer: boolean;
  isAdmin: boolean;
  channelRole: number;
}

/** Whether the member gets the tools that keep order in a channel's chat. */
export function useIsModerator({ isStreamer, isAdmin, channelRole }: Relation): boolean {
  const isSignedIn = useIsSignedIn();
  const isManager = useSdkStore((state) => state.isManager);
  return isSignedIn && (isManager || isStreamer || (isAdmin && channelRole === ROLE_WITH_ADMINS));
}
