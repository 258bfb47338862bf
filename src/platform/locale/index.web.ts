import { choose } from '../browser/choose';
import type { GetLocales, SetTextLanguage } from './types';

const chosen = choose('locale', '');

/** The browser's languages, or the one that the address chooses: `?locale=th-TH`. */
export const getLocales: GetLocales = () =>
  (chosen ? [chosen] : window.navigator.languages).map((languageTag) => ({
    languageTag,
    countryCode: new Intl.Locale(languageTag).region ?? '',
  }));

export const setTextLanguage: SetTextLanguage = (languageTag) => {
  document.documentElement.lang = languageTag;
};
