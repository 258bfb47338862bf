import { path } from '../http/address';
import { Api } from '../http/Api';
import type { ItemRanking, SubscribeEmoticon, SubscribeInfo, SubscribeStyleInfo } from '../records/items';
import { endpoints } from './endpoints';

/** Subscriptions and gems: what they bring in a channel's chat. */
export const Item = endpoints({
  getItemSubscribeInfo: (subChannelId: string) =>
    Api.get<{ subscribeInfo: SubscribeInfo }>(path`/item/subscribe/subscribe-info/${subChannelId}`),
  getItemSubscribeBadgeList: (channelId: string) =>
    Api.get<SubscribeStyleInfo>('/item/subscribe/badge-nick-color', { params: { channelId } }),
  getItemSubscribeEmoticonList: (channelId: string) =>
    Api.get<{ subscribeEmoticonList?: SubscribeEmoticon[] }>(path`/item/subscribe/emoticonList/${channelId}`, {
      params: { channelId },
    }),
  /** The gems that the member holds. */
  getPossessGem: () => Api.get<{ totalGem?: number }>('/item/gem/possess-gem'),
  getItemRanking: ({ streamerChannelId }: { streamerChannelId: string }) =>
    Api.get<ItemRanking>(path`/item/ranking/${streamerChannelId}`),
});
