import { useEffect } from 'react';
import { useShallow } from 'zustand/react/shallow';
import { useLiveInfoStore } from '@/stores/useLiveInfoStore';
import { useIsSignedIn } from '@/stores/useUserStore';
import { useSdkStore } from '../useSdkStore';
import { getInputStatusType } from './getInputStatusType';

/** Whether the viewer may chat now. Other views of this chat find it in the live info store. */
export function useInputStatusType() {
  const isSignedIn = useIsSignedIn();
  const viewer = useLiveInfoStore(
    useShallow(({ isStreamer, isBanChat, isAgreeChatRule }) => ({ isStreamer, isBanChat, isAgreeChatRule })),
  );
  const isManager = useSdkStore((state) => state.isManager);
  const channelOption = useSdkStore((state) => state.channelOption);
  const inputStatusType = getInputStatusType({ isSignedIn, isManager, ...viewer }, channelOption);

  useEffect(() => {
    useLiveInfoStore.getState().updateLiveInfo('inputStatusType', inputStatusType);
  }, [inputStatusType]);

  return inputStatusType;
}
