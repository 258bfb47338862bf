import { useQuery } from '@tanstack/react-query';
import { dashboard } from '../endpoints/dashboard';
import { MemberChannel } from '../endpoints/MemberChannel';
import type { Paging } from '../endpoints/Paging';
import { createMutation } from './createMutation';
import { nextWhileCounted, usePagedQuery } from './usePagedQuery';

/** The divisor of both lists below, however many entries a page was asked to have. */
const MARKS_PER_PAGE = 20;

export const useGetChannelList = (enabled = true) =>
  useQuery({ queryKey: ['channel-list'], queryFn: () => MemberChannel.getChannelList(), enabled });

/** The member's current channel. Its key begins those of all channel screens, which are refreshed along with it. */
export const useGetChannelInfo = (enabled = true) =>
  useQuery({ queryKey: ['channel-info'], queryFn: () => MemberChannel.getChannelInfo(), enabled });

export const useGetNotInterestedChannelList = ({ limit, page, enabled }: Paging & { enabled?: boolean }) =>
  usePagedQuery({
    queryKey: ['not-interested-channel-list', page, limit],
    getPage: (page) => MemberChannel.getNotInterestedChannelList({ limit, page }),
    getNextPage: (page) => nextWhileCounted({ ...page, limit: MARKS_PER_PAGE }),
    records: 'getRecommendBanChannelList',
    toKey: ({ channelId }) => channelId,
    enabled,
  });

export const useGetBlockChannelList = ({ limit, page }: Paging) =>
  usePagedQuery({
    queryKey: ['block-channel-list', page],
    getPage: (page) => MemberChannel.getBlockChannelList({ limit, page }),
    getNextPage: (page) => nextWhileCounted({ ...page, limit: MARKS_PER_PAGE }),
    records: 'getBlockChannelList',
    toKey: ({ channelId }) => channelId,
  });

/** The same as `useGetStreamServiceTerms` tells, by way of the dashboard. */
export const useGetDashboardServiceTerms = (enabled: boolean) =>
  useQuery({ queryKey: ['getStreamServiceTerms'], queryFn: () => dashboard.GetStreamServiceTermsApi(), enabled });

export const usePostStreamServiceTermsAccept = createMutation(dashboard.PostStreamServiceTermsAcceptApi);
export const usePostSwitchChannel = createMutation(MemberChannel.postSwitchChannel);
export const usePostChannel = createMutation(MemberChannel.postChannel);
export const useDeleteChannel = createMutation(MemberChannel.deleteChannel);
export const usePatchChannelInfo = createMutation(MemberChannel.patchChannelInfo);
export const usePutChannelSocialLink = createMutation(MemberChannel.putChannelSocialLink);
export const useDeleteChannelSocialLink = createMutation(MemberChannel.deleteChannelSocialLink);
export const useDeleteBlockChannelList = createMutation(MemberChannel.deleteBlockChannelList);
