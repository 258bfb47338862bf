/** What somebody is in a chat: the bits of a viewer's `level`. */
export const ADMIN = 1;
export const STREAMER = 2;
export const MANAGER = 4;
export const ACTIVE = 8;
export const SPONSOR = 32;
