import { useEffect } from 'react';
import { useLiveInfoStore } from '@/stores/useLiveInfoStore';
import { useIsSignedIn } from '@/stores/useUserStore';
import { useSdkStore } from '../useSdkStore';
import type { ChatPlace } from './ChatPlace';
import { getInputStatusType } from './getInputStatusType';

/** Whether the member may chat now, and if not, why. The stream's record in the live info store keeps it too. */
export function useInputStatusType(relation: ChatPlace['relation']) {
  const isSignedIn = useIsSignedIn();
  const isManager = useSdkStore((state) => state.isManager);
  const channelOption = useSdkStore((state) => state.channelOption);
  const inputStatusType = getInputStatusType({ ...relation, isSignedIn, isManager }, channelOption);

  useEffect(() => {
    useLiveInfoStore.getState().updateLiveInfo('inputStatusType', inputStatusType);
  }, [inputStatusType]);

  return inputStatusType;
}
