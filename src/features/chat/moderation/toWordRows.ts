import type { ChatBanWordList } from '@/api/records/chat';

type ForbiddenWord = ChatBanWordList['getChatBanWordList'][number];

export interface WordRow extends ForbiddenWord {
  isRegister: boolean;
}

interface Search {
  /** What was searched for; empty for all words. */
  word: string;
  /** The member's own channel, which would be the one to forbid the word. */
  viewerChannelId: string;
}

/** The words that are forbidden, and before them the one that was searched for and isn't yet. */
export function toWordRows(forbidden: ForbiddenWord[] = [], { word, viewerChannelId }: Search): WordRow[] {
  const rows = forbidden.map((row) => ({ ...row, isRegister: true }));
  if (!word || forbidden.some(({ chatBanWord }) => chatBanWord === word)) return rows;
  return [{ chatBanWord: word, actionChannelId: viewerChannelId, createDate: '', isRegister: false }, ...rows];
}
