/**
 * Pages of one browser share what is stored. Tells when another one has stored a text under the key, or removed it, for
 * as long as this page lives.
 */
export type OnStoredElsewhere = (key: string, listener: (text: string | null) => void) => void;
