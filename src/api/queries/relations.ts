import type { QueryClient } from '@tanstack/react-query';
import { Channel } from '../endpoints/Channel';
import type { ChannelInfo, MyChannelRelatedInfo } from '../records/channel';
import type { MutationOptions } from './createMutation';
import { useOptimisticMutation } from './useOptimisticMutation';

/** The cached copy of the channel's record that shows the change at once; `channels.ts` has the queries. */
type Copy =
  | 'stream-channel-info'
  | 'vod-channel-info'
  | 'live-chat-user-channel-info'
  | 'vod-chat-user-channel-info';

interface Change<Variables> {
  /** `channelId` is the one that the hook was given. */
  send: (variables: Variables, channelId: string) => Promise<unknown>;
  toRelation: (now: MyChannelRelatedInfo) => Partial<MyChannelRelatedInfo>;
}

const follow: Change<string> = {
  send: (channelId) => Channel.postChannelFollow(channelId),
  toRelation: () => ({ isFollow: true }),
};
const unfollow: Change<string> = {
  send: (channelId) => Channel.deleteChannelFollow(channelId),
  toRelation: () => ({ isFollow: false }),
};
/** These two leave it to the hook's channel, whatever `mutate` is given. */
const followThis: Change<string | void> = { ...follow, send: (_, channelId) => Channel.postChannelFollow(channelId) };
const unfollowThis: Change<string | void> = {
  ...unfollow,
  send: (_, channelId) => Channel.deleteChannelFollow(channelId),
};
const switchNotifications: Change<{ channelId: string; isNotifyBan: boolean }> = {
  send: (wanted) => Channel.getChannelNotification(wanted),
  toRelation: ({ isNotifyBan }) => ({ isNotifyBan: !isNotifyBan }),
};

type Refresh = (client: QueryClient, channelId: string, copy: Copy) => Promise<void>;

const thisCopy: Refresh = (client, channelId, copy) => client.invalidateQueries({ queryKey: [copy, channelId] });
const channelPage: Refresh = (client, channelId) => client.invalidateQueries({ queryKey: ['channel-info', channelId] });
const followedLists: Refresh = (client) => client.invalidateQueries({ queryKey: ['follow-category'] });
/** As the one before, but the lists start again from nothing instead of showing the old entries meanwhile. */
const emptiedFollowedLists: Refresh = (client) => client.resetQueries({ queryKey: ['follow-category'] });

const createRelationMutation = <Variables>(copy: Copy, { send, toRelation }: Change<Variables>, refreshed: Refresh[]) =>
  function useRelationMutation(
    channelId: string,
    options?: MutationOptions<unknown, Variables, ChannelInfo | undefined>,
  ) {
    return useOptimisticMutation<ChannelInfo, Variables>(
      {
        queryKey: [copy, channelId],
        send: (variables) => send(variables, channelId),
        change: ({ myChannelRelatedInfo, ...info }) => ({
          ...info,
          myChannelRelatedInfo: { ...myChannelRelatedInfo, ...toRelation(myChannelRelatedInfo) },
        }),
        refresh: (client) => refreshed.forEach((refresh) => void refresh(client, channelId, copy)),
      },
      options,
    );
  };

export const usePostStreamChannelFollowMutation = createRelationMutation('stream-channel-info', followThis, [
  thisCopy,
  followedLists,
]);
export const useDeleteStreamChannelFollowMutation = createRelationMutation('stream-channel-info', unfollowThis, [
  thisCopy,
  followedLists,
]);
export const usePostLiveChannelFollowMutation = createRelationMutation('stream-channel-info', follow, [
  emptiedFollowedLists,
  thisCopy,
  channelPage,
]);
export const useDeleteLiveChannelFollowMutation = createRelationMutation('stream-channel-info', unfollow, [
  followedLists,
  thisCopy,
  channelPage,
]);
export const usePostLiveChannelNotificationMutation = createRelationMutation(
  'stream-channel-info',
  switchNotifications,
  [thisCopy, channelPage],
);
export const usePostVodChannelFollowMutation = createRelationMutation('vod-channel-info', follow, [
  thisCopy,
  followedLists,
  channelPage,
]);
export const useDeleteVodChannelFollowMutation = createRelationMutation('vod-channel-info', unfollow, [
  thisCopy,
  followedLists,
  channelPage,
]);
export const usePostVodChannelNotificationMutation = createRelationMutation('vod-channel-info', switchNotifications, [
  thisCopy,
]);
export const usePostLiveChatUserFollowMutation = createRelationMutation('live-chat-user-channel-info', follow, [
  emptiedFollowedLists,
  thisCopy,
]);
export const useDeleteLiveChatUserFollowMutation = createRelationMutation('live-chat-user-channel-info', unfollow, [
  emptiedFollowedLists,
  thisCopy,
]);
export const usePostVodChatUserFollowMutation = createRelationMutation('vod-chat-user-channel-info', follow, [
  emptiedFollowedLists,
  thisCopy,
]);
export const useDeleteVodChatUserFollowMutation = createRelationMutation('vod-chat-user-channel-info', unfollowThis, [
  emptiedFollowedLists,
  thisCopy,
]);
