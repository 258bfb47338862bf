/** Other applications may send blanks as the HTML entity `&nbsp;`. */
export const toMessageText = (message?: string | null) => (message ?? '').replace(/&nbsp;?/g, ' ');
