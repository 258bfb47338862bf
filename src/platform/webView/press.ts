/** What a browser's web view tells its page at each press on the page around it. */
export const PRESS = 'press';
