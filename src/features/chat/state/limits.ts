/** How often the gathered messages enter the list: often enough to read along, rarely enough for a crowded chat. */
export const UPDATE_INTERVAL = 500;

/** Messages that the list keeps. */
export const MAX_ITEMS = 100;

/** How long a lost connection leaves the chat as it was, in milliseconds. Short gaps go by unseen. */
export const KEPT_AFTER_LOSS = 3000;

/** UTF-16 units of one text as it is sent, emoticons with their whole token. The relay refuses longer ones. */
export const MAX_CHAT = 200;
