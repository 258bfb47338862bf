import * as Localization from 'expo-localization';
import type { GetLocales, SetTextLanguage } from './types';

export const getLocales: GetLocales = () =>
  Localization.getLocales().map(({ languageTag, regionCode }) => ({ languageTag, countryCode: regionCode ?? '' }));

/** A phone goes by its own settings. */
export const setTextLanguage: SetTextLanguage = () => undefined;
