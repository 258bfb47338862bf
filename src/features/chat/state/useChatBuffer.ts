import { useEffect } from 'react';
import { UPDATE_INTERVAL } from './limits';
import { useSdkStore } from '../useSdkStore';
import { useChatBufferStore } from './useChatBufferStore';

/** Keeps the chat list filled while the caller is shown, and leaves it empty. */
export function useChatBuffer() {
  useEffect(() => {
    const { processBuffer, resetToBuffer } = useChatBufferStore.getState();
    const timer = setInterval(processBuffer, UPDATE_INTERVAL);
    return () => {
      clearInterval(timer);
      resetToBuffer();
      useSdkStore.getState().resetChatList();
    };
  }, []);
}
