import { getLocales } from '@/platform/locale';
import { NORTH_AMERICA_COUNTRIES, uiLanguageList } from './localeLists';

const [deviceLocale = { languageTag: 'en-US', countryCode: '' }] = getLocales();

/** "NA" is the country code of Namibia, but is read as the region "NA", North America. */
function getRegionGenerator(countryCode?: string): string {
  if (countryCode === 'HK' || countryCode === 'TW') return 'GC';
  if (countryCode === 'NA' || NORTH_AMERICA_COUNTRIES.includes(countryCode ?? '')) return 'NA';
  return countryCode === 'TH' ? 'TH' : 'GLOBAL';
}

/** Only a whole tag counts: "zh-Hant-TW" is none of the application's languages. */
const language = uiLanguageList.find(({ code }) => code === deviceLocale.languageTag)?.code ?? 'en-US';
const region = getRegionGenerator(deviceLocale.countryCode);

/** Language and region by the device's first locale at the start. What a member chose is in `useLocaleStore`. */
export const LocaleInfo = {
  getLanguage: () => language,
  getRegion: () => region,
  /** The region of a country; "GLOBAL" without one. */
  getRegionGenerator,
  getCurrentLocales: () => deviceLocale,
};
