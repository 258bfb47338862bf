import type { VodChatMessage } from '@/api/records/video';

/** The most messages that the list keeps. */
export const CHATLIST_MAX_CNT = 200;

export interface ReplayMessage extends VodChatMessage {
  key: number;
  type: 'message';
}

/** How far the chat of a replay has been shown. */
export interface ReplayChat {
  /** Where the current page of messages begins, in milliseconds of the video. */
  offset: number;
  /** The place of the next message in that page. */
  next: number;
  /** The messages shown so far, oldest first. */
  told: ReplayMessage[];
}

/** The server sends some blanks as the HTML entity `&nbsp;`. */
export const toReplayMessage = (message: VodChatMessage): ReplayMessage => ({
  ...message,
  message: (message.message ?? '').replace(/&nbsp;?/g, ' '),
  key: Number(message.id),
  type: 'message',
});

/** Begins the chat at this moment of the video. Earlier messages aren't shown. */
export const startChatAt = (seconds: number): ReplayChat => ({ offset: Math.ceil(seconds * 1000), next: 0, told: [] });

/** The next page has what was said after this one's last message. An empty page is the end. */
export const getNextOffset = (offset: number, page: VodChatMessage[]) => offset + (page.at(-1)?.chatTime ?? 0);

/**
 * Adds the messages that were written until this moment of the video. The times of a page count from its own beginning,
 * and it may begin with the messages that ended the page before.
 */
export function tellUntil(chat: ReplayChat, page: ReplayMessage[], seconds: number): ReplayChat {
  const { offset, next, told } = chat;
  const waiting = page.slice(next);
  const later = waiting.findIndex(({ chatTime }) => offset + chatTime > seconds * 1000);
  const due = later < 0 ? waiting : waiting.slice(0, later);
  if (due.length === 0) return chat;

  const known = new Set(told.map(({ key }) => key));
  const all = [...told, ...due.filter(({ key }) => !known.has(key))].slice(-CHATLIST_MAX_CNT);
  const nextOffset = getNextOffset(offset, page);
  const hasNextPage = later < 0 && nextOffset > offset;
  return hasNextPage ? { offset: nextOffset, next: 0, told: all } : { offset, next: next + due.length, told: all };
}
