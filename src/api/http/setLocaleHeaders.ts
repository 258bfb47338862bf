import { getSelectedLanguage, getSelectedRegion } from '@/i18n/selectedLocale';
import { DeviceInfo } from '@/platform/device';
import { getUserAgent, setInstanceHeader, setUnAuthInstanceHeader } from './headers';

/** Sends the selected language and region with every request from now on. */
export async function setLocaleHeaders() {
  const lang = getSelectedLanguage();
  const regionCode = getSelectedRegion();
  const clientId = await DeviceInfo.deviceId;
  const userAgent = await getUserAgent({ language: lang, region: regionCode });
  setInstanceHeader({ lang, regionCode, userAgent, clientId });
  setUnAuthInstanceHeader({ lang, regionCode, userAgent, clientId });
}
