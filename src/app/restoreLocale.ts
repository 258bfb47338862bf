import { askAtEachChance } from '@/api/askAtEachChance';
import { Common } from '@/api/endpoints/Common';
import { setLocaleHeaders } from '@/api/http/setLocaleHeaders';
import { changeLanguage } from '@/i18n/changeLanguage';
import { LocaleInfo } from '@/i18n/LocaleInfo';
import { broadcastLanguageList, regionList, uiLanguageList } from '@/i18n/localeLists';
import { getSelectedLanguage } from '@/i18n/selectedLocale';
import { localeStoreRead, useLocaleStore } from '@/i18n/useLocaleStore';

/** The region that the device's network is in, or else the one that the device is set to. */
async function findRegion(): Promise<string> {
  try {
    const { countryCode } = await Common.getGeoipInfo();
    return LocaleInfo.getRegionGenerator(countryCode);
  } catch (error) {
    console.warn('region', String(error));
    return LocaleInfo.getRegion();
  }
}

/** In a browser the texts of most languages are a file of their own, which may get lost on its way. */
async function showTexts() {
  try {
    await askAtEachChance(() => changeLanguage(getSelectedLanguage()));
  } catch (error) {
    console.warn('language', String(error));
  }
}

/**
 * Brings back the member's language and region. The headers of the requests come first, since the first screen asks for
 * its content already. The first start takes the device's language from `LocaleInfo` and asks the network for the region.
 */
export async function restoreLocale(): Promise<void> {
  await localeStoreRead;
  await setLocaleHeaders();
  await showTexts();
  const { initialBroadcastLanguageList, onLocaleInit } = useLocaleStore.getState();
  if (initialBroadcastLanguageList) return;
  onLocaleInit({
    initBroadcastLangState: broadcastLanguageList,
    initUiLangState: uiLanguageList,
    initialRegionState: regionList,
    userUiLanguage: LocaleInfo.getLanguage(),
    userRegion: await findRegion(),
  });
  await setLocaleHeaders();
}
