import { useEffect } from 'react';
import { useShallow } from 'zustand/react/shallow';
import { useSdkChat } from './useSdkChat';
import { useSdkStore } from './useSdkStore';

interface Visit {
  channelId: string;
  /** False holds the entry back. */
  isReady?: boolean;
}

/** Takes part in a channel's chat while the caller is shown, and comes back to it after every lost connection. */
export function useChatVisit({ channelId, isReady = true }: Visit) {
  const chat = useSdkChat({ channelId });
  const { onChannelIn } = chat;
  const { sdk, isNexusConnected, isChannelIn, onSdkInit } = useSdkStore(
    useShallow(({ sdk, isNexusConnected, isChannelIn, onSdkInit }) => ({
      sdk,
      isNexusConnected,
      isChannelIn,
      onSdkInit,
    })),
  );

  useEffect(() => {
    if (!sdk) void onSdkInit();
    else if (isReady && isNexusConnected && !isChannelIn) void onChannelIn();
  }, [sdk, isReady, isNexusConnected, isChannelIn, onSdkInit, onChannelIn]);

  return chat;
}
