import { create } from 'zustand';
import { useSdkStore } from '../useSdkStore';
import { chatBuffer } from './chatBuffer';
import type { ChatBufferEntry } from './chatItem';
import { useChatScrollStore } from './useChatScrollStore';

interface ChatBufferState {
  /** Always the same map. It is changed in place, so that no subscriber hears of it. */
  buffer: ReadonlyMap<string | undefined, ChatBufferEntry>;
  addToBuffer: (entry: ChatBufferEntry) => void;
  resetToBuffer: () => void;
  /** Moves everything into the chat list, or drops it while the reader has scrolled up. */
  processBuffer: () => void;
}

function processBuffer() {
  if (!chatBuffer.entries.size) return;
  const { chatList, setChatListArray } = useSdkStore.getState();
  /** An empty list is at its bottom, but never scrolls to report it. The list before it may have been scrolled up. */
  if (!chatList.length) useChatScrollStore.getState().setIsScrollBottom(true);
  if (useChatScrollStore.getState().isScrollBottom) setChatListArray(chatBuffer.take());
  else chatBuffer.clear();
}

/** What the relay has brought and the chat list doesn't show yet. */
export const useChatBufferStore = create<ChatBufferState>()(() => ({
  buffer: chatBuffer.entries,
  addToBuffer: (entry) => chatBuffer.add(entry),
  resetToBuffer: () => chatBuffer.clear(),
  processBuffer,
}));
