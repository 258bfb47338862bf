/** Peers may send blanks the way a page writes them. */
export const toMessageText = (message?: string | null) => (message ?? '').replace(/&nbsp;?/g, ' ');
