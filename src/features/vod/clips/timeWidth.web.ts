/** A browser makes a field as wide as twenty letters. Safaris before 26.2 need a limit, which leaves room for any time. */
export const timeWidth = { fieldSizing: 'content', maxWidth: 72 };
