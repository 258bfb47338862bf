import type { QueryClient } from '@tanstack/react-query';
import { Channel } from '../endpoints/Channel';
import type { ChannelInfo, MyChannelRelatedInfo } from '../records/channel';
import { channelCopies } from './channels';
import type { OptimisticOptions } from './useOptimisticMutation';
import { useOptimisticMutation } from './useOptimisticMutation';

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
/** `followThis` and `unfollowThis` change the hook's own channel, whatever `mutate` is given. */
const followThis: Change<string | void> = { ...follow, send: (_, channelId) => Channel.postChannelFollow(channelId) };
const unfollowThis: Change<string | void> = {
  ...unfollow,
  send: (_, channelId) => Channel.deleteChannelFollow(channelId),
};
const switchNotifications: Change<{ channelId: string; isNotifyBan: boolean }> = {
  send: (wanted) => Channel.getChannelNotification(wanted),
  toRelation: ({ isNotifyBan }) => ({ isNotifyBan: !isNotifyBan }),
};

type Refresh = (client: QueryClient, channelId: string, copy: string) => Promise<void>;

const thisCopy: Refresh = (client, channelId, copy) => client.invalidateQueries({ queryKey: [copy, channelId] });
const channelScreen: Refresh = (client, channelId) =>
  client.invalidateQueries({ queryKey: [channelCopies.page, channelId] });
const followedLists: Refresh = (client) => client.invalidateQueries({ queryKey: ['follow-category'] });
/** Fetches the lists of followed categories from nothing, instead of showing the old entries meanwhile. */
const emptiedFollowedLists: Refresh = (client) => client.resetQueries({ queryKey: ['follow-category'] });

/** `copy` names the cached copy of the channel's record that shows the change at once; see `channelCopies`. */
const changesOf =
  (copy: string) =>
  <Variables>({ send, toRelation }: Change<Variables>, refreshed: Refresh[]) =>
    function useRelationMutation(channelId: string, options?: OptimisticOptions<Variables>) {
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

const inStream = changesOf(channelCopies.stream);
export const usePostStreamChannelFollowMutation = inStream(followThis, [thisCopy, followedLists]);
export const useDeleteStreamChannelFollowMutation = inStream(unfollowThis, [thisCopy, followedLists]);
export const usePostLiveChannelFollowMutation = inStream(follow, [emptiedFollowedLists, thisCopy, channelScreen]);
export const useDeleteLiveChannelFollowMutation = inStream(unfollow, [followedLists, thisCopy, channelScreen]);
export const usePostLiveChannelNotificationMutation = inStream(switchNotifications, [thisCopy, channelScreen]);

const inVideo = changesOf(channelCopies.video);
export const usePostVodChannelFollowMutation = inVideo(follow, [thisCopy, followedLists, channelScreen]);
export const useDeleteVodChannelFollowMutation = inVideo(unfollow, [thisCopy, followedLists, channelScreen]);
export const usePostVodChannelNotificationMutation = inVideo(switchNotifications, [thisCopy]);

const inLiveChat = changesOf(channelCopies.liveChatUser);
export const usePostLiveChatUserFollowMutation = inLiveChat(follow, [emptiedFollowedLists, thisCopy]);
export const useDeleteLiveChatUserFollowMutation = inLiveChat(unfollow, [emptiedFollowedLists, thisCopy]);

const inVideoChat = changesOf(channelCopies.videoChatUser);
export const usePostVodChatUserFollowMutation = inVideoChat(follow, [emptiedFollowedLists, thisCopy]);
export const useDeleteVodChatUserFollowMutation = inVideoChat(unfollowThis, [emptiedFollowedLists, thisCopy]);
