/**
 * The texts of posts that were sent in vain, or whose editor closed because the member was signed out. The key is the
 * writing channel's id and the post's number, if it has one; the same channel finds its text again until it is published.
 */
export const postDrafts = new Map<string, string>();
