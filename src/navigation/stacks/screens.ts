import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import type { ComponentType } from 'react';
import type { RootParams } from '../params';
import { DirectRoutes } from '../routes';
import { ComingScreen } from './ComingScreen';
import { HomeTabStackNavigation } from './HomeTabStackNavigation';
import { lazyScreen } from './lazyScreen';

interface StackScreen {
  component: ComponentType;
  options?: NativeStackNavigationOptions;
}

const AuthScreen = lazyScreen(() => import('@/features/auth/screens/AuthScreen').then((file) => file.AuthScreen));
const AuthSubmit = lazyScreen(() => import('@/features/auth/screens/AuthSubmit').then((file) => file.AuthSubmit));
const AccountBlock = lazyScreen(() => import('@/features/auth/screens/AccountBlock').then((file) => file.AccountBlock));

const TestScreen = lazyScreen(() => import('@/features/debug/screens/TestScreen').then((file) => file.TestScreen));
const WebviewTest = lazyScreen(() => import('@/features/live/screens/WebviewTest').then((file) => file.WebviewTest));
const WebviewTest2 = lazyScreen(() =>
  import('@/features/debug/screens/WebviewTest2').then((file) => file.WebviewTest2),
);
const WebviewTest3 = lazyScreen(() =>
  import('@/features/debug/screens/WebviewTest3').then((file) => file.WebviewTest3),
);

/** Opens like a dialog, which only its own buttons close. */
const rising: NativeStackNavigationOptions = { animation: 'slide_from_bottom', gestureEnabled: false };

export const screens: Record<keyof RootParams, StackScreen> = {
  [DirectRoutes.TEST_SCREEN]: { component: TestScreen },
  [DirectRoutes.WEBVIEW_TEST]: { component: WebviewTest },
  [DirectRoutes.WEBVIEW_TEST2]: { component: WebviewTest2 },
  [DirectRoutes.WEBVIEW_TEST3]: { component: WebviewTest3 },
  [DirectRoutes.HOME_TAB]: { component: HomeTabStackNavigation },
  [DirectRoutes.BROADCAST]: { component: ComingScreen, options: { gestureEnabled: false } },
  [DirectRoutes.BROADCAST_REDIRECT]: { component: ComingScreen },
  [DirectRoutes.CATEGORY_LIST]: { component: ComingScreen },
  [DirectRoutes.CURATION_LIST]: { component: ComingScreen },
  [DirectRoutes.CATEGORY_DETAIL]: { component: ComingScreen },
  [DirectRoutes.SEARCH_RESULT]: { component: ComingScreen },
  [DirectRoutes.LANGUAGE_LIST]: { component: ComingScreen },
  [DirectRoutes.REGION_LIST]: { component: ComingScreen },
  [DirectRoutes.CHANNEL_SHOW_ALL]: { component: ComingScreen },
  [DirectRoutes.LIVE_SHOW_ALL]: { component: ComingScreen },
  [DirectRoutes.VIDEO_SHOW_ALL]: { component: ComingScreen },
  [DirectRoutes.CATEGORY_SHOW_ALL]: { component: ComingScreen },
  [DirectRoutes.ACCOUNT_INFO]: { component: ComingScreen },
  [DirectRoutes.ACCOUNT_PASSWORD_CHECK]: { component: ComingScreen },
  [DirectRoutes.SERVICE_INFO]: { component: ComingScreen },
  [DirectRoutes.USAGE_GUIDE]: { component: ComingScreen },
  [DirectRoutes.COMMUNITY_INFO]: { component: ComingScreen },
  [DirectRoutes.GUIDELINE]: { component: ComingScreen },
  [DirectRoutes.OPEN_SOURCE_LICENSE]: { component: ComingScreen },
  [DirectRoutes.PERSONAL_INFORMATION_POLICY]: { component: ComingScreen },
  [DirectRoutes.COPYRIGHT_POLICY]: { component: ComingScreen },
  [DirectRoutes.ACCOUNT_LEAVE_GUIDE]: { component: ComingScreen },
  [DirectRoutes.ACCOUNT_LEAVE_CHECK]: { component: ComingScreen },
  [DirectRoutes.ACCOUNT_LEAVE_REASON]: { component: ComingScreen },
  [DirectRoutes.ACCOUNT_LEAVE_COMPLETE]: { component: ComingScreen },
  [DirectRoutes.ACCOUNT_SNS_LEAVE_CHECK]: { component: ComingScreen },
  [DirectRoutes.ITEM_OWNER_SHIP_CANNOT_WITH_DRAWN]: { component: ComingScreen },
  [DirectRoutes.LOGIN_HISTORY]: { component: ComingScreen },
  [DirectRoutes.SEARCH_RESULT_TAG]: { component: ComingScreen },
  [DirectRoutes.WALLET_HISTORY]: { component: ComingScreen },
  [DirectRoutes.SUBSCRIBE_DETAIL_HISTORY]: { component: ComingScreen },
  [DirectRoutes.AUTH]: { component: AuthScreen, options: rising },
  [DirectRoutes.AUTH_SUBMIT]: { component: AuthSubmit },
  [DirectRoutes.BIRTH]: { component: ComingScreen },
  [DirectRoutes.EMAIL_SIGNUP]: { component: ComingScreen },
  [DirectRoutes.PW_SIGNUP]: { component: ComingScreen },
  [DirectRoutes.CHANNEL_SIGNUP]: { component: ComingScreen },
  [DirectRoutes.ACCOUNT_USED]: { component: ComingScreen, options: rising },
  [DirectRoutes.ACCOUNT_LEAVED]: { component: ComingScreen, options: rising },
  [DirectRoutes.ACCOUNT_BLOCK]: { component: AccountBlock, options: rising },
  [DirectRoutes.EMAIL_FORGETPW]: { component: ComingScreen },
  [DirectRoutes.OTP_FORGETPW]: { component: ComingScreen },
  [DirectRoutes.PW_FORGETPW]: { component: ComingScreen },
  [DirectRoutes.CHANNEL_CHANGE]: { component: ComingScreen },
  [DirectRoutes.EDIT_PROFILE]: { component: ComingScreen },
  [DirectRoutes.ACCOUNT_SETTING]: { component: ComingScreen },
  [DirectRoutes.CHANNEL_NOT_INTERESTED]: { component: ComingScreen },
  [DirectRoutes.CHANNEL_BLOCK]: { component: ComingScreen },
  [DirectRoutes.CHANNEL_CREATE]: { component: ComingScreen },
  [DirectRoutes.CHANNEL_MANAGEMENT]: { component: ComingScreen },
  [DirectRoutes.CHANNEL_DELETE]: { component: ComingScreen },
  [DirectRoutes.CHANNEL_DELETE_CONFIRM]: { component: ComingScreen },
  [DirectRoutes.CHANGE_EMAIL]: { component: ComingScreen },
  [DirectRoutes.CHANGE_PASSWORD]: { component: ComingScreen },
  [DirectRoutes.CHANNEL_EDIT]: { component: ComingScreen },
  [DirectRoutes.CHANNEL_INTRO]: { component: ComingScreen },
  [DirectRoutes.CHANNEL_SOCIAL_LINK]: { component: ComingScreen },
  [DirectRoutes.CHANNEL_SOCIAL_LINK_EDIT]: { component: ComingScreen },
  [DirectRoutes.CHANNEL_POST_MANAGEMENT]: { component: ComingScreen },
  [DirectRoutes.CHANNEL_POST_EDIT]: { component: ComingScreen },
  [DirectRoutes.CHANNEL_DETAIL]: { component: ComingScreen },
};
