/** What takes the focus from the fields of web pages. On phones the toolkit knows only its own fields. */
export const pageFields = new Set<() => void>();
