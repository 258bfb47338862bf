import { DirectRoutes } from '@/navigation/routes';
import type { ScreenTable } from '@/navigation/ScreenTable';

const policies = () => import('./screens/policies');

/** The tab My, the account and its settings, the member's channels, leaving, and what the service tells of itself. */
export const accountRoutes: ScreenTable = {
  [DirectRoutes.MYINFO]: { load: () => import('./screens/MyInfoScreen').then((file) => file.MyInfoScreen) },
  [DirectRoutes.CHANNEL_CHANGE]: { load: () => import('./screens/ChannelChange').then((file) => file.ChannelChange) },
  [DirectRoutes.LANGUAGE_LIST]: { load: () => import('./screens/LanguageList').then((file) => file.LanguageList) },
  [DirectRoutes.REGION_LIST]: { load: () => import('./screens/RegionList').then((file) => file.RegionList) },
  [DirectRoutes.ACCOUNT_SETTING]: {
    load: () => import('./screens/AccountSetting').then((file) => file.AccountSetting),
  },
  [DirectRoutes.CHANNEL_NOT_INTERESTED]: {
    load: () => import('./screens/NotInterestedChannelList').then((file) => file.NotInterestedChannelList),
  },
  [DirectRoutes.CHANNEL_BLOCK]: {
    load: () => import('./screens/BlockChannelList').then((file) => file.BlockChannelList),
  },
  [DirectRoutes.LOGIN_HISTORY]: { load: () => import('./screens/LoginHistory').then((file) => file.LoginHistory) },
  [DirectRoutes.SERVICE_INFO]: { load: () => import('./screens/ServiceInfo').then((file) => file.ServiceInfo) },
  [DirectRoutes.OPEN_SOURCE_LICENSE]: {
    load: () => import('./screens/OpenSourceLicense').then((file) => file.OpenSourceLicense),
  },
  [DirectRoutes.USAGE_GUIDE]: { load: () => policies().then((file) => file.UsageGuide) },
  [DirectRoutes.COMMUNITY_INFO]: { load: () => policies().then((file) => file.CommunityInfo) },
  [DirectRoutes.GUIDELINE]: { load: () => policies().then((file) => file.Guideline) },
  [DirectRoutes.PERSONAL_INFORMATION_POLICY]: { load: () => policies().then((file) => file.PersonalInformationPolicy) },
  [DirectRoutes.COPYRIGHT_POLICY]: { load: () => policies().then((file) => file.CopyrightPolicy) },
};
