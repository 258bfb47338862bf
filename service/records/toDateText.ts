/** Dates travel as ISO 8601 texts with a zone. */
export const toDateText = (time: number): string => new Date(time).toISOString();
