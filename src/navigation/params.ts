import type { NavigatorScreenParams } from '@react-navigation/native';
import type { RouteName } from './routes';

/** A category as a route needs it; the page asks the server for the rest. */
interface CategoryParam {
  idx: number;
}

/** A social account that stands in the way of a sign-up, as the account-state pages name it. */
interface TakenAccount {
  email?: string;
  socialPlatform?: string;
}

export type TabParams = {
  home: { isFollowingTab?: boolean } | undefined;
  'live-list': { isScrollTop?: boolean } | undefined;
  vod: { isScrollTopReplay?: boolean; isScrollTopClip?: boolean } | undefined;
  category: undefined;
  'my-info': undefined;
};

interface ScreenParams {
  'home-tab': NavigatorScreenParams<TabParams> | undefined;
  'account-used': TakenAccount;
  'account-leaved': TakenAccount;
  'account-block':
    | { blockDayType: number; blockEndDate: string; blockReasonContent: string }
    | { channelId: string };
  'category-list': { header: string };
  'curation-list': { header: string; item: object };
  'category-detail': { item: CategoryParam };
  'search-result': { inputValue: string };
  'search-result-tag': { tagType: 'default' | 'language'; tagValue: string };
  'channel-show-all': { inputValue: string };
  'live-show-all': { inputValue: string; isSearchTag?: boolean };
  'video-show-all': { inputValue: string; isSearchTag?: boolean };
  'category-show-all': { inputValue: string; filterByTag?: boolean };
  'account-leave-check': { code: number };
  'account-sns-leave-check': { code: number };
  'item-owner-ship-cannot_with_drawn': { possessGem: number };
  'subscribe-detail-history': { item: object };
  'channel-social-link-edit': { socialPlatform: string };
  'channel-post-edit': { data: object; isAnotherPinnedPost?: boolean } | undefined;
  'channel-detail': { channelId: string; channelProfile?: string; channelNickname?: string };
}

/** Names that no navigator registers. */
type Unused = 'auth-stack' | 'verification' | 'country-select' | 'gender' | 'find-account' | 'check-account';

/** What each route of the root stack takes. A route that isn't named above takes nothing. */
export type RootParams = {
  [Route in Exclude<RouteName, keyof TabParams | Unused>]: Route extends keyof ScreenParams
    ? ScreenParams[Route]
    : undefined;
};
