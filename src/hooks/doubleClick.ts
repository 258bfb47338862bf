/** So many milliseconds after a press another one is the rest of a double click, which means the same. */
export const DOUBLE_CLICK = 300;
