/**
 * Pages of one browser share what is stored. Begins this one anew when another has stored a text under the key, or
 * removed it, with which this one can't go on.
 */
export type ReloadWhenStored = (key: string, isForeign: (text: string | null) => boolean) => void;
