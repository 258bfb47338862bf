import { useQuery } from '@tanstack/react-query';
import { watchTokens } from '@/stores/sessionTokens';
import { useUserStore } from '@/stores/useUserStore';
import { dashboard } from '../endpoints/dashboard';
import { Member } from '../endpoints/Member';
import { MemberChannel } from '../endpoints/MemberChannel';
import type { Paging } from '../endpoints/Paging';
import type { ChannelSwitchResult } from '../records/account';
import { settleWrite } from '../settleWrite';
import { unlessAbandoned } from '../unlessAbandoned';
import { createMutation } from './createMutation';
import { nextWhileCounted, usePagedQuery } from './usePagedQuery';

/** The page size by which both lists below tell whether there is another page, whatever `limit` was asked for. */
const MARKS_PER_PAGE = 20;

export const useGetChannelList = (enabled = true) =>
  useQuery({ queryKey: ['channel-list'], queryFn: () => MemberChannel.getChannelList(), enabled });

/** The member's current channel. The keys of all channel screens begin with this one, and are refreshed with it. */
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

export const usePostStreamServiceTermsAccept = createMutation(dashboard.PostStreamServiceTermsAcceptApi);

/**
 * Sends a request that gives the member another current channel. If the answer is lost, the member's record tells
 * whether the server has done it. A switch to the current channel then brings the new tokens, since the server soon
 * refuses the old ones. Whoever signs out meanwhile hears nothing more of it: the answer would sign them in again.
 */
const changeChannel = (
  what: [change: 'switch' | 'creation' | 'deletion', channelId?: string],
  send: () => Promise<ChannelSwitchResult>,
  isDone: (channelId: string) => boolean,
) =>
  unlessAbandoned(
    settleWrite({
      what,
      send,
      async findOut() {
        const { channelId } = (await Member.GetMeInfo()).channel;
        return isDone(channelId) ? MemberChannel.postSwitchChannel(channelId) : undefined;
      },
    }),
    watchTokens(),
  );

/** Switch, creation and deletion share this key, so that only one of them runs at a time. */
const oneChange = { mutationKey: ['current-channel'] };

export const usePostSwitchChannel = createMutation(
  (wanted: string) =>
    changeChannel(
      ['switch', wanted],
      () => MemberChannel.postSwitchChannel(wanted),
      (current) => current === wanted,
    ),
  oneChange,
);
export const usePostChannel = createMutation(
  (wanted: { nickname: string; channelId: string }) =>
    changeChannel(
      ['creation', wanted.channelId],
      () => MemberChannel.postChannel(wanted),
      (current) => current === wanted.channelId,
    ),
  oneChange,
);
export const useDeleteChannel = createMutation(() => {
  const deleted = useUserStore.getState().channel?.channelId;
  return changeChannel(['deletion', deleted], MemberChannel.deleteChannel, (current) => current !== deleted);
}, oneChange);
export const usePatchChannelInfo = createMutation(MemberChannel.patchChannelInfo);
export const usePutChannelSocialLink = createMutation(MemberChannel.putChannelSocialLink);
export const useDeleteChannelSocialLink = createMutation(MemberChannel.deleteChannelSocialLink);
export const useDeleteBlockChannelList = createMutation(MemberChannel.deleteBlockChannelList);
