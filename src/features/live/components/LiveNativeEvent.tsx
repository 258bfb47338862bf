import { useChatBuffer } from '@/features/chat/state/useChatBuffer';
import { useVideoResolution } from '@/features/player/useVideoResolution';

/** Fills the chat list and watches the native player while the live view is open. Draws nothing. */
export function LiveNativeEvent() {
  useChatBuffer();
  useVideoResolution();
  return null;
}
