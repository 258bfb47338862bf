import type { NavigatorScreenParams } from '@react-navigation/native';
import type { CurationSection } from '@/api/records/browse';
import type { SocialPlatformLink } from '@/api/records/channel';
import type { CommunityPost } from '@/api/records/community';
import type { SubscribeHistoryRecord } from '@/api/records/items';
import type { StackRoute } from './routes';

/** A category as a route needs it; its screen asks the server for the rest. */
interface CategoryParam {
  idx: number;
}

/** A social account that stands in the way of a sign-up, as the screens that tell of it need it. */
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

/** Screens that tell why a sign-in led nowhere. */
interface AuthRouteParams {
  'account-used': TakenAccount;
  'account-leaved': TakenAccount;
  'account-block':
    | { blockDayType: number; blockEndDate: string; blockReasonContent: string }
    | { channelId: string };
}

/** Lists of streams, videos, channels and categories, and the search. */
interface BrowseRouteParams {
  'category-list': { header: string };
  'curation-list': { header: string; item: CurationSection };
  'category-detail': { item: CategoryParam };
  'search-result': { inputValue: string };
  'search-result-tag': { tagType: 'default' | 'language'; tagValue: string };
  'channel-show-all': { inputValue: string };
  'live-show-all': { inputValue: string; isSearchTag?: boolean };
  'video-show-all': { inputValue: string; isSearchTag?: boolean };
  'category-show-all': { inputValue: string; filterByTag?: boolean };
}

interface ScreenParams extends AuthRouteParams, BrowseRouteParams {
  'home-tab': NavigatorScreenParams<TabParams> | undefined;
  /** Whoever comes back with a new password finds neither the old one nor its error. */
  'auth-submit': { hasNewPassword: true } | undefined;
  /** Where a sign-up that can't go on begins again. */
  birth: { isSessionExpired: true } | undefined;
  'account-leave-check': { code: number };
  'account-sns-leave-check': { code: number };
  'item-owner-ship-cannot_with_drawn': { possessGem: number };
  'subscribe-detail-history': { item: SubscribeHistoryRecord };
  'channel-social-link-edit': { socialPlatform: SocialPlatformLink };
  'channel-post-edit': { data: CommunityPost; isAnotherPinnedPost?: boolean } | undefined;
  'channel-detail': { channelId: string; channelProfile?: string; channelNickname?: string };
}

/** What each route of the root stack takes. A route that isn't named above takes nothing. */
export type RootParams = {
  [Route in StackRoute]: Route extends keyof ScreenParams ? ScreenParams[Route] : undefined;
};

type AllParams = RootParams & TabParams;

/** What some route takes, where it isn't known which one. */
export type RouteParams = NonNullable<AllParams[keyof AllParams]>;

/**
 * A record with a route's name in one field and what that route takes in another, which may be left out where the route
 * can do without.
 */
export type RouteWithParams<NameField extends string, ParamsField extends string> = {
  [Route in keyof AllParams]: Record<NameField, Route> &
    (undefined extends AllParams[Route]
      ? Partial<Record<ParamsField, AllParams[Route]>>
      : Record<ParamsField, AllParams[Route]>);
}[keyof AllParams];
