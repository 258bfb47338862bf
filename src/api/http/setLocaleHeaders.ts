import { LocaleInfo } from '@/i18n/LocaleInfo';
import { generateSelectItem } from '@/i18n/localeMap';
import { useLocaleStore } from '@/i18n/useLocaleStore';
import { DeviceInfo } from '@/platform/device';
import { getUserAgent, setInstanceHeader, setUnAuthInstanceHeader } from './headers';

export const getSelectedLanguage = () =>
  generateSelectItem(useLocaleStore.getState().uiLanguageList)?.code ?? LocaleInfo.getLanguage();

const getSelectedRegion = () =>
  generateSelectItem(useLocaleStore.getState().regionList)?.code ?? LocaleInfo.getRegion();

/** What every request says of itself from now on: the selected language and region. */
export async function setLocaleHeaders() {
  const lang = getSelectedLanguage();
  const regionCode = getSelectedRegion();
  const clientId = await DeviceInfo.deviceId;
  const userAgent = await getUserAgent({ language: lang, region: regionCode });
  setInstanceHeader({ lang, regionCode, userAgent, clientId });
  setUnAuthInstanceHeader({ lang, regionCode, userAgent, clientId });
}
