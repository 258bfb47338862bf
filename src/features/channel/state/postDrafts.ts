/**
 * What was being written when a session ended: by the channel that wrote it and the number of the post, if it had one. It
 * is there again for the same channel.
 */
export const postDrafts = new Map<string, string>();
