import { useQuery } from '@tanstack/react-query';
import { Item } from '@/api/endpoints/Item';

/** Benefits of a subscription to a channel. Only members are told. */
export const useGetItemSubscribeInfoQuery = (subChannelId = '', viewerChannelId = '') =>
  useQuery({
    queryKey: ['subscribe-info', { subChannelId }],
    queryFn: () => Item.getItemSubscribeInfo(subChannelId),
    enabled: !!subChannelId && !!viewerChannelId,
  });

/** How subscribers look in the channel's chat. */
export const useGetSubscribeBadgeList = (channelId = '') =>
  useQuery({
    queryKey: ['subscribeBadge', channelId],
    queryFn: () => Item.getItemSubscribeBadgeList(channelId),
    enabled: !!channelId,
    retry: false,
  });

export const useGetSubscribeEmoticons = (channelId = '') =>
  useQuery({
    queryKey: ['subscribeEmoticon', channelId],
    queryFn: () => Item.getItemSubscribeEmoticonList(channelId),
    enabled: !!channelId,
    retry: false,
  });

/** The channel's sponsors of the week and of the month. */
export const useGetItemRanking = ({ streamerChannelId }: { streamerChannelId: string }) =>
  useQuery({
    queryKey: ['item-ranking', streamerChannelId],
    queryFn: () => Item.getItemRanking({ streamerChannelId }),
  });

/** The member's gems, anew for each channel through which the member acts. */
export const useGetPossessGemQuery = (channelId = '') =>
  useQuery({ queryKey: ['gem-possess', channelId], queryFn: () => Item.getPossessGem(), enabled: !!channelId });
