import type { InputStatusType } from '@/stores/useLiveInfoStore';

interface Chatter {
  isSignedIn: boolean;
  isStreamer: boolean;
  isManager: boolean;
  isBanChat: boolean;
  isAgreeChatRule: boolean;
}

interface ChatState {
  /** 0: open to everybody. */
  iceStatus?: number;
  chatRule?: string;
}

/** Why the member can't write, or "default" if they can. The first reason counts; a streamer can always write. */
export function getInputStatusType(chatter: Chatter, { iceStatus, chatRule }: ChatState): InputStatusType {
  const { isSignedIn, isStreamer, isManager, isBanChat, isAgreeChatRule } = chatter;
  if (!isSignedIn) return 'login';
  if (isStreamer) return 'default';
  if (isBanChat) return 'block';
  if (!isManager && iceStatus !== 0) return 'freezing';
  return chatRule && !isAgreeChatRule ? 'rule' : 'default';
}
