import * as Localization from 'expo-localization';
import type { GetLocales } from './types';

export const getLocales: GetLocales = () =>
  Localization.getLocales().map(({ languageTag, regionCode }) => ({ languageTag, countryCode: regionCode ?? '' }));
