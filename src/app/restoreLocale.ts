import { Common } from '@/api/endpoints/Common';
import { getUserAgent, setInstanceHeader, setUnAuthInstanceHeader } from '@/api/http/headers';
import { changeLanguage } from '@/i18n/changeLanguage';
import { LocaleInfo } from '@/i18n/LocaleInfo';
import { broadcastLanguageList, regionList, uiLanguageList } from '@/i18n/localeLists';
import { generateSelectItem } from '@/i18n/localeMap';
import { localeStoreRead, useLocaleStore } from '@/i18n/useLocaleStore';
import { DeviceInfo } from '@/platform/device';

const selectedLanguage = () =>
  generateSelectItem(useLocaleStore.getState().uiLanguageList)?.code ?? LocaleInfo.getLanguage();

const selectedRegion = () => generateSelectItem(useLocaleStore.getState().regionList)?.code ?? LocaleInfo.getRegion();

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

async function showTexts() {
  try {
    await changeLanguage(selectedLanguage());
  } catch (error) {
    console.warn('language', String(error));
  }
}

/** What every request says of itself from now on. */
async function setHeaders() {
  const lang = selectedLanguage();
  const regionCode = selectedRegion();
  const clientId = await DeviceInfo.deviceId;
  const userAgent = await getUserAgent({ language: lang, region: regionCode });
  setInstanceHeader({ lang, regionCode, userAgent, clientId });
  setUnAuthInstanceHeader({ lang, regionCode, userAgent, clientId });
}

/**
 * Brings back the member's language and region. The requests come first, since the first screen asks for its content
 * already. The first start takes the device's language and asks the network for the region.
 */
export async function restoreLocale(): Promise<void> {
  await localeStoreRead;
  await setHeaders();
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
  await setHeaders();
}
