import { getSelectedLanguage, getSelectedRegion } from '@/i18n/selectedLocale';
import { DeviceInfo } from '@/platform/device';
import { getUserAgent, setInstanceHeader, setUnAuthInstanceHeader } from './headers';

/** What every request says of itself from now on: the selected language and region. */
export async function setLocaleHeaders() {
  const lang = getSelectedLanguage();
  const regionCode = getSelectedRegion();
  const clientId = await DeviceInfo.deviceId;
  const userAgent = await getUserAgent({ language: lang, region: regionCode });
  setInstanceHeader({ lang, regionCode, userAgent, clientId });
  setUnAuthInstanceHeader({ lang, regionCode, userAgent, clientId });
}
