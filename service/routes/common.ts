import type { BroadcastLanguage, GeoIpInfo, LocaleCode, VersionPolicy } from '@/api/records/common';
import { broadcastLanguageList, regionList, uiLanguageList } from '@/i18n/localeLists';
import { read, text } from '../http/fields';
import type { Routes } from './Service';

const toCode = ({ code }: LocaleCode): LocaleCode => ({ code });

export const commonRoutes: Routes = (api, { world }) => {
  api.get('/common/geoip/info', (): GeoIpInfo => ({ countryCode: world.countryCode }));

  api.post('/common/app/version-check', (): VersionPolicy => world.versionPolicy);

  api.get('/common/language', (): { languageList: BroadcastLanguage[] } => ({ languageList: broadcastLanguageList }));

  api.get('/common/character-language', (): { characterLanguageList: LocaleCode[] } => ({
    characterLanguageList: uiLanguageList.map(toCode),
  }));

  api.get('/common/region', (): { regionList: LocaleCode[] } => ({ regionList: regionList.map(toCode) }));

  api.post('/common/app/fcm', ({ body }) => {
    const { fcmToken, deviceId } = read(body, { fcmToken: text, deviceId: text });
    world.pushTokens.set(deviceId, fcmToken);
    return {};
  });
};
