import { path } from '../http/address';
import { Api } from '../http/Api';
import { withAnswer } from '../http/withAnswer';
import type {
  ItemPolicyResult,
  ItemRanking,
  SubscribeDetailPage,
  SubscribeEmoticon,
  SubscribeHistoryPage,
  SubscribeInfo,
  SubscribeStatus,
  SubscribeStyleInfo,
} from '../records/items';
import { endpoints } from './endpoints';
import type { Paging } from './Paging';

export interface BenefitReport {
  /** The reporting member's channel id, whatever the name says. */
  fromReportChannelNickName: string;
  toReportChannelId: string;
  toReportChannelNickName: string;
  content: string;
  reportReasonType: number;
  /** 0 the emoticons, 1 the badge. */
  reportType: number;
}

export interface SubscribeHistoryParams extends Paging {
  /** The first day, such as "1999-04-11". */
  startDate: string;
  endDate: string;
  /** One of the member's channels; all of them without it. */
  channelId?: string;
}

export interface GemGift {
  toChannelId: string;
  gemCount: number;
  message: string;
}

/** Subscriptions and gems. Refusals of gifts, reports and purchases are successes with a `code`. */
export const Item = endpoints({
  getItemSubscribeInfo: (subChannelId: string) =>
    Api.get<{ subscribeInfo: SubscribeInfo }>(path`/item/subscribe/subscribe-info/${subChannelId}`),
  getItemCheckSubscribeStatus: (subChannelId: string) =>
    Api.get<SubscribeStatus>(path`/item/subscribe/check-subscribe-status/${subChannelId}`),
  /** Whether the member may ever subscribe to the channel. `getCheckSubscribePayPolicy` asks whether they may now. */
  getSubscriptionFirstPolicy: (subChannelId: string) =>
    Api.get<ItemPolicyResult>(path`/item/firstPolicy/subscribe/${subChannelId}`),
  getCheckSubscribePayPolicy: (subChannelId: string) =>
    Api.get<ItemPolicyResult>(path`/item/payPolicy/subscribe/${subChannelId}`),
  /** The answer holds something only if the member has reported this before. */
  postItemSubscribeReport: (report: BenefitReport) => Api.post<ItemPolicyResult>('/item/subscribe/report', report),
  getItemSubscribeHistory: (params: SubscribeHistoryParams) =>
    Api.get<SubscribeHistoryPage>('/item/subscribe/subscribe-history', { params }),
  getItemSubscribeDetailHistory: (params: Paging & { subscribeIdx: number }) =>
    Api.get<SubscribeDetailPage>('/item/subscribe/subscription-history', { params }),
  /** Shows or hides that the member subscribes. */
  putItemSubscribeActive: (body: { subActiveStatus: boolean; subscribeIdx: number }) =>
    Api.put('/item/subscribe/active', body),
  getItemSubscribeBadgeList: (channelId: string) =>
    Api.get<SubscribeStyleInfo>('/item/subscribe/badge-nick-color', { params: { channelId } }),
  getItemSubscribeEmoticonList: (channelId: string) =>
    Api.get<{ subscribeEmoticonList?: SubscribeEmoticon[] }>(path`/item/subscribe/emoticonList/${channelId}`, {
      params: { channelId },
    }),
  getPossessGem: () => Api.get<{ totalGem?: number }>('/item/gem/possess-gem'),
  getGemFirstPolicy: (channelId: string) => Api.get<ItemPolicyResult>(path`/item/firstPolicy/gem/${channelId}`),
  getCheckGemPayPolicy: (channelId: string) => Api.get<ItemPolicyResult>(path`/item/payPolicy/gem/${channelId}`),
  postGiftGem: (gift: GemGift) => withAnswer(Api.post<ItemPolicyResult>('/item/gem/gift-gem', gift)),
  getItemRanking: ({ streamerChannelId }: { streamerChannelId: string }) =>
    Api.get<ItemRanking>(path`/item/ranking/${streamerChannelId}`),
});
