import { UnAuthApi } from '../http/UnAuthApi';
import { withAnswer } from '../http/withAnswer';
import type { BroadcastLanguage, GeoIpInfo, LocaleCode, VersionPolicy } from '../records/common';
import { endpoints } from './endpoints';

/** How long to wait for the visitor's country, in milliseconds: the start waits for it, but can do without. */
const GEO_IP_TIME = 5_000;

export const Common = endpoints({
  getGeoipInfo: () => UnAuthApi.get<GeoIpInfo>('/common/geoip/info', { signal: AbortSignal.timeout(GEO_IP_TIME) }),
  /** The languages that the application may speak. */
  getUiLanguage: () => UnAuthApi.get<{ characterLanguageList: LocaleCode[] }>('/common/character-language'),
  getRegion: () => UnAuthApi.get<{ regionList: LocaleCode[] }>('/common/region'),
  getBroadcastLanguage: () => UnAuthApi.get<{ languageList: BroadcastLanguage[] }>('/common/language'),
  postAppVersionCheck: () => withAnswer(UnAuthApi.post<VersionPolicy>('/common/app/version-check')),
});
