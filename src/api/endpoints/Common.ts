import { UnAuthApi } from '../http/UnAuthApi';
import type { GeoIpInfo, VersionPolicy } from '../records/common';
import { endpoints } from './endpoints';

/** The start of the application waits for the country, and can do without. */
const GEO_IP_TIME = 5_000;

export const Common = endpoints({
  getGeoipInfo: () => UnAuthApi.get<GeoIpInfo>('/common/geoip/info', { signal: AbortSignal.timeout(GEO_IP_TIME) }),
  postAppVersionCheck: () => UnAuthApi.post<VersionPolicy>('/common/app/version-check'),
});
