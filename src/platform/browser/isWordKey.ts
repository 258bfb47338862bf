/** The number of every key that is for an unfinished word, such as the return key that takes one in Chinese. */
const WORD_KEY = 229;

/** Whether a key is for an unfinished word. Safari has ended the word by the time it tells of its last key. */
export const isWordKey = ({ isComposing, keyCode }: KeyboardEvent): boolean => isComposing || keyCode === WORD_KEY;
