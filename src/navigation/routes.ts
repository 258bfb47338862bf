/** Every screen's route name. The values reach the server as page types, and two of them stand in deep links. */
export const DirectRoutes = {
  AUTH_STACK: 'auth-stack',
  TEST_SCREEN: 'test-screen',
  WEBVIEW_TEST: 'webview-test',
  WEBVIEW_TEST2: 'webview-test2',
  WEBVIEW_TEST3: 'webview-test3',
  AUTH: 'auth',
  AUTH_SUBMIT: 'auth-submit',
  VERIFICATION: 'verification',
  COUNTRY_SELECT: 'country-select',
  BIRTH: 'birth',
  EMAIL_SIGNUP: 'email-signup',
  PW_SIGNUP: 'pw-signup',
  CHANNEL_SIGNUP: 'channel-signup',
  ACCOUNT_USED: 'account-used',
  ACCOUNT_LEAVED: 'account-leaved',
  ACCOUNT_BLOCK: 'account-block',
  EMAIL_FORGETPW: 'email-forgetpw',
  OTP_FORGETPW: 'otp-forgetpw',
  PW_FORGETPW: 'pw-forgetpw',
  GENDER: 'gender',
  FIND_ACCOUNT: 'find-account',
  CHECK_ACCOUNT: 'check-account',
  HOME_TAB: 'home-tab',
  HOME: 'home',
  LIVE_LIST: 'live-list',
  VOD: 'vod',
  CATEGORY: 'category',
  MYINFO: 'my-info',
  BROADCAST: 'broadcast',
  BROADCAST_REDIRECT: 'broadcast-redirect',
  CATEGORY_LIST: 'category-list',
  CURATION_LIST: 'curation-list',
  CATEGORY_DETAIL: 'category-detail',
  SEARCH_RESULT: 'search-result',
  SEARCH_RESULT_TAG: 'search-result-tag',
  CHANNEL_SHOW_ALL: 'channel-show-all',
  LIVE_SHOW_ALL: 'live-show-all',
  VIDEO_SHOW_ALL: 'video-show-all',
  CATEGORY_SHOW_ALL: 'category-show-all',
  CHANNEL_CHANGE: 'channel-change',
  LANGUAGE_LIST: 'language-list',
  REGION_LIST: 'region-list',
  EDIT_PROFILE: 'edit-profile',
  ACCOUNT_INFO: 'account-info',
  ACCOUNT_PASSWORD_CHECK: 'account-password-check',
  ACCOUNT_SETTING: 'account-setting',
  CHANNEL_NOT_INTERESTED: 'channel-not-interested',
  CHANNEL_BLOCK: 'channel-block',
  CHANNEL_CREATE: 'channel-create',
  CHANNEL_MANAGEMENT: 'channel-management',
  CHANNEL_DELETE: 'channel-delete',
  CHANNEL_DELETE_CONFIRM: 'channel-delete-confirm',
  CHANGE_EMAIL: 'change-email',
  CHANGE_PASSWORD: 'change-password',
  ACCOUNT_LEAVE_GUIDE: 'account-leave-guide',
  ACCOUNT_LEAVE_CHECK: 'account-leave-check',
  ACCOUNT_LEAVE_REASON: 'account-leave-reason',
  ACCOUNT_LEAVE_COMPLETE: 'account-leave-complete',
  ACCOUNT_SNS_LEAVE_CHECK: 'account-sns-leave-check',
  ITEM_OWNER_SHIP_CANNOT_WITH_DRAWN: 'item-owner-ship-cannot_with_drawn',
  LOGIN_HISTORY: 'login-history',
  WALLET_HISTORY: 'wallet-history',
  SUBSCRIBE_DETAIL_HISTORY: 'subscribe-detail-history',
  SERVICE_INFO: 'service-info',
  USAGE_GUIDE: 'usage-guide',
  COMMUNITY_INFO: 'community-info',
  GUIDELINE: 'guideline',
  COPYRIGHT_POLICY: 'copyright-policy',
  PERSONAL_INFORMATION_POLICY: 'personal-information-policy',
  OPEN_SOURCE_LICENSE: 'open-source-license',
  CHANNEL_EDIT: 'channel-edit',
  CHANNEL_INTRO: 'channel-intro',
  CHANNEL_SOCIAL_LINK: 'channel-social-link',
  CHANNEL_SOCIAL_LINK_EDIT: 'channel-social-link-edit',
  CHANNEL_POST_MANAGEMENT: 'channel-post-management',
  CHANNEL_POST_EDIT: 'channel-post-edit',
  CHANNEL_DETAIL: 'channel-detail',
} as const;

export type RouteName = (typeof DirectRoutes)[keyof typeof DirectRoutes];

/** The routes of the bottom tabs, from left to right. */
export const tabRoutes = [
  DirectRoutes.HOME,
  DirectRoutes.LIVE_LIST,
  DirectRoutes.VOD,
  DirectRoutes.CATEGORY,
  DirectRoutes.MYINFO,
] as const;

/** Names that the server knows, but no navigator. */
const unusedRoutes = [
  DirectRoutes.AUTH_STACK,
  DirectRoutes.VERIFICATION,
  DirectRoutes.COUNTRY_SELECT,
  DirectRoutes.GENDER,
  DirectRoutes.FIND_ACCOUNT,
  DirectRoutes.CHECK_ACCOUNT,
] as const;

export type TabRoute = (typeof tabRoutes)[number];
export type StackRoute = Exclude<RouteName, TabRoute | (typeof unusedRoutes)[number]>;

const notInStack: readonly RouteName[] = [...tabRoutes, ...unusedRoutes];

/** The routes of the root stack, which lie above the tabs; that of the tabs themselves is one of them. */
export const stackRoutes = Object.values(DirectRoutes).filter(
  (name): name is StackRoute => !notInStack.includes(name),
);
