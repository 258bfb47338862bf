import { useEffect } from 'react';
import type { Visit } from './connection/Room';
import { useChannelBlockList } from './connection/useChannelBlockList';
import { useSdkChat } from './connection/useSdkChat';
import { useChatBuffer } from './state/useChatBuffer';
import { useSdkStore } from './useSdkStore';

interface Options extends Visit {
  /** The chat is entered only when this is true. */
  isReady?: boolean;
}

/**
 * Takes part in a channel's chat while the caller is shown, and comes back to it after every lost connection. What is
 * said fills the chat list, but for those whom the member has blocked.
 */
export function useChatVisit({ isReady = true, ...visit }: Options) {
  useChannelBlockList();
  const chat = useSdkChat(visit);
  const { onChannelIn } = chat;
  const sdk = useSdkStore((state) => state.sdk);
  const isNexusConnected = useSdkStore((state) => state.isNexusConnected);
  useChatBuffer();

  useEffect(() => {
    if (!sdk) void useSdkStore.getState().onSdkInit();
    else if (isReady && isNexusConnected) void onChannelIn();
  }, [sdk, isReady, isNexusConnected, onChannelIn]);

  return chat;
}
