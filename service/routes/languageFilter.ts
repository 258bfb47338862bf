import { otherwise, text } from '../http/fields';

/** Codes joined by ","; an empty text stands for every language. */
export const languages = otherwise(text, '');

export const speaks = (wanted: string, languageCode: string) => !wanted || wanted.split(',').includes(languageCode);
