import { DirectRoutes } from './routes';

/**
 * Screens of an account and its channels, which close when the member signs out. The two screens that delete the
 * account are left out: they end the session themselves and go on to the farewell.
 */
export const memberRoutes: string[] = [
  DirectRoutes.CHANNEL_CHANGE,
  DirectRoutes.CHANNEL_CREATE,
  DirectRoutes.CHANNEL_MANAGEMENT,
  DirectRoutes.CHANNEL_DELETE,
  DirectRoutes.CHANNEL_DELETE_CONFIRM,
  DirectRoutes.EDIT_PROFILE,
  DirectRoutes.ACCOUNT_SETTING,
  DirectRoutes.CHANNEL_NOT_INTERESTED,
  DirectRoutes.CHANNEL_BLOCK,
  DirectRoutes.ACCOUNT_PASSWORD_CHECK,
  DirectRoutes.ACCOUNT_INFO,
  DirectRoutes.CHANGE_EMAIL,
  DirectRoutes.CHANGE_PASSWORD,
  DirectRoutes.LOGIN_HISTORY,
  DirectRoutes.ACCOUNT_LEAVE_GUIDE,
  DirectRoutes.ACCOUNT_LEAVE_REASON,
  DirectRoutes.ITEM_OWNER_SHIP_CANNOT_WITH_DRAWN,
  DirectRoutes.WALLET_HISTORY,
  DirectRoutes.SUBSCRIBE_DETAIL_HISTORY,
  DirectRoutes.CHANNEL_EDIT,
  DirectRoutes.CHANNEL_INTRO,
  DirectRoutes.CHANNEL_SOCIAL_LINK,
  DirectRoutes.CHANNEL_SOCIAL_LINK_EDIT,
  DirectRoutes.CHANNEL_POST_MANAGEMENT,
  DirectRoutes.CHANNEL_POST_EDIT,
];
