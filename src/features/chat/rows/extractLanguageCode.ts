/** "zh-TW" gives "zh". */
export const extractLanguageCode = (tag?: string): string | undefined => tag?.split('-')[0];
