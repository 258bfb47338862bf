import { useGetChannelInfoQuery } from '@/api/queries/channels';
import { useGetItemSubscribeInfoQuery } from '@/api/queries/items';
import type { UserChannel } from '@/api/records/account';
import type { InAppServiceParams } from '@/api/records/billing';
import { generateSelectItem } from '@/i18n/localeMap';
import { useLocaleStore } from '@/i18n/useLocaleStore';
import { useGetBillingProductSubscriptionQuery } from './billingQueries';
import { getItemNameByLanguage } from './getItemNameByLanguage';

interface Options {
  /** The streamer. */
  subChannelId: string;
  subsLocation: string;
  /** The buyer, if somebody is signed in. */
  channel?: UserChannel;
}

/** What a subscription to a channel is, costs and brings, as far as it is known. */
export function useSubscriptionOffer({ subChannelId, subsLocation, channel }: Options) {
  const language = useLocaleStore(({ uiLanguageList }) => generateSelectItem(uiLanguageList)?.code);
  const streamer = useGetChannelInfoQuery(subChannelId, !!subChannelId);
  const products = useGetBillingProductSubscriptionQuery(channel?.channelId);
  const benefits = useGetItemSubscribeInfoQuery(subChannelId, channel?.channelId);

  const product = products.data?.item?.[0];
  const { nickname = '', channelProfileImg } = streamer.data?.streamerChannelInfo ?? {};
  const { isSubscriber = false, isFollow = false } = streamer.data?.myChannelRelatedInfo ?? {};
  const service: InAppServiceParams = {
    itemNo: product?.itemNo ?? '',
    chnnlNo: channel?.channelId ?? '',
    nickNm: channel?.nickname ?? '',
    rchnnlNo: subChannelId,
    ruserNickNm: nickname,
    itemNm: getItemNameByLanguage(product, language),
    subsLocation,
  };
  const { chnnlNo, nickNm, rchnnlNo, ruserNickNm, itemNm } = service;
  return {
    queries: [streamer, products, benefits],
    /** The store's name for the subscription. */
    sku: product?.sku,
    service,
    isSubscriber,
    isFollow,
    channelProfileImg,
    priceInfo: { price: product?.itemPrice ?? 0, currencySymbol: products.data?.currency ?? '' },
    subscribeInfo: benefits.data?.subscribeInfo,
    /** All that the store and the server need for a purchase is known. */
    isReady: [product?.sku, chnnlNo, nickNm, rchnnlNo, ruserNickNm, itemNm].every(Boolean),
  };
}
