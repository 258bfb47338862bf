/** The language of a tag: "zh-TW" gives "zh". */
export const extractLanguageCode = (tag?: string): string | undefined => tag?.split('-')[0];
