import type { BroadcastLanguage, GeoIpInfo, VersionPolicy } from '@/api/records/common';
import { broadcastLanguageList } from '@/i18n/localeLists';
import { read, text } from '../http/fields';
import type { Routes } from '../Service';

export const commonRoutes: Routes = (api, { world }) => {
  api.get('/common/geoip/info', (): GeoIpInfo => ({ countryCode: world.countryCode }));

  api.post('/common/app/version-check', (): VersionPolicy => world.versionPolicy);

  api.get('/common/language', (): { languageList: BroadcastLanguage[] } => ({ languageList: broadcastLanguageList }));

  api.post('/common/app/fcm', ({ body }) => {
    const { fcmToken, deviceId } = read(body, { fcmToken: text, deviceId: text });
    world.pushTokens.set(deviceId, fcmToken);
    return {};
  });
};
