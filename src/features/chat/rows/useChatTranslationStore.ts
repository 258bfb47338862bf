import { create } from 'zustand';

interface ChatTranslation {
  /** The text that was sent to be translated. */
  chatMessage: string;
  translated: string;
  logIdentity: string;
}

interface Entry<Value> {
  key: string;
  value: Value;
}

interface ChatTranslationState {
  /** Translations by the log identity of their messages. */
  translationChatMessages: Map<string, ChatTranslation>;
  /** The messages whose translate button is up, by log identity. */
  translationChatButtonStatus: Map<string, string>;
  setTranslationChatMessages: (entry: Entry<ChatTranslation>) => void;
  setTranslationChatButtonStatus: (entry: Entry<string>) => void;
}

/**
 * What was translated in the chat. The maps change in place and nobody is told: a translation concerns one row, which
 * redraws itself, and the other ninety-nine must not draw for it.
 */
export const useChatTranslationStore = create<ChatTranslationState>()((_, get) => ({
  translationChatMessages: new Map(),
  translationChatButtonStatus: new Map(),
  setTranslationChatMessages: ({ key, value }) => void get().translationChatMessages.set(key, value),
  setTranslationChatButtonStatus: ({ key, value }) => void get().translationChatButtonStatus.set(key, value),
}));
