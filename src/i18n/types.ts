/** One row of a list of languages or regions. */
export interface LocaleItem {
  /** The row's position, from 1. */
  idx: number;
  englishName: string;
  koreanName: string;
  code: string;
  /** Whether the row is selected. */
  value: boolean;
}

export interface UiLanguage extends LocaleItem {
  nativeName: string;
}

export interface BroadcastLanguage extends LocaleItem {
  nativeName: string;
  /** The tag of streams in this language. */
  hashtag: string;
}

export interface Region extends LocaleItem {
  name: string;
}

/** Rows by their key, in the order of `idx`. */
export type LocaleMap<Item extends LocaleItem> = Record<string, Item>;
