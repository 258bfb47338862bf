import { DirectRoutes } from '@/navigation/routes';
import type { ScreenTable } from '@/navigation/ScreenTable';

const policies = () => import('./screens/policies');

/** The tab My, the account and its settings, the member's channels, leaving, and what the service tells of itself. */
export const accountRoutes: ScreenTable = {
  [DirectRoutes.MYINFO]: { load: () => import('./screens/MyInfoScreen').then((file) => file.MyInfoScreen) },
  [DirectRoutes.CHANNEL_CHANGE]: { load: () => import('./screens/ChannelChange').then((file) => file.ChannelChange) },
  [DirectRoutes.CHANNEL_CREATE]: {
    load: () => import('./screens/CreateAdditionalChannel').then((file) => file.CreateAdditionalChannel),
  },
  [DirectRoutes.EDIT_PROFILE]: { load: () => import('./screens/EditProfile').then((file) => file.EditProfile) },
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
  [DirectRoutes.CHANNEL_MANAGEMENT]: {
    load: () => import('./screens/ChannelManagement').then((file) => file.ChannelManagement),
  },
  [DirectRoutes.CHANNEL_DELETE]: { load: () => import('./screens/DeleteChannel').then((file) => file.DeleteChannel) },
  [DirectRoutes.CHANNEL_DELETE_CONFIRM]: {
    load: () => import('./screens/DeleteChannelConfirm').then((file) => file.DeleteChannelConfirm),
  },
  [DirectRoutes.ACCOUNT_PASSWORD_CHECK]: {
    load: () => import('./screens/AccountPasswordCheck').then((file) => file.AccountPasswordCheck),
  },
  [DirectRoutes.ACCOUNT_INFO]: { load: () => import('./screens/AccountInfo').then((file) => file.AccountInfo) },
  [DirectRoutes.CHANGE_EMAIL]: { load: () => import('./screens/ChangeEmail').then((file) => file.ChangeEmail) },
  [DirectRoutes.CHANGE_PASSWORD]: {
    load: () => import('./screens/ChangePassword').then((file) => file.ChangePassword),
  },
  [DirectRoutes.LOGIN_HISTORY]: { load: () => import('./screens/LoginHistory').then((file) => file.LoginHistory) },
  [DirectRoutes.ACCOUNT_LEAVE_GUIDE]: {
    load: () => import('./screens/AccountLeaveGuide').then((file) => file.AccountLeaveGuide),
  },
  [DirectRoutes.ITEM_OWNER_SHIP_CANNOT_WITH_DRAWN]: {
    load: () => import('./screens/ItemOwnershipCannotWithDrawn').then((file) => file.ItemOwnershipCannotWithDrawn),
  },
  [DirectRoutes.ACCOUNT_LEAVE_REASON]: {
    load: () => import('./screens/AccountLeaveReason').then((file) => file.AccountLeaveReason),
  },
  [DirectRoutes.ACCOUNT_LEAVE_CHECK]: {
    load: () => import('./screens/AccountLeaveCheck').then((file) => file.AccountLeaveCheck),
  },
  [DirectRoutes.ACCOUNT_SNS_LEAVE_CHECK]: {
    load: () => import('./screens/AccountSnsLeaveCheck').then((file) => file.AccountSnsLeaveCheck),
  },
  [DirectRoutes.ACCOUNT_LEAVE_COMPLETE]: {
    load: () => import('./screens/AccountLeaveComplete').then((file) => file.AccountLeaveComplete),
  },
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
