import { useGetStreamChannelInfoQuery } from '@/api/queries/channels';
import { useDeleteStreamChannelFollowMutation, usePostStreamChannelFollowMutation } from '@/api/queries/relations';

/** The channel of somebody in the chat. Whether the member follows it changes before the server has answered. */
export function useParticipantChannel(channelId: string) {
  const { data, isLoading } = useGetStreamChannelInfoQuery(channelId);
  return {
    isFollow: data?.myChannelRelatedInfo.isFollow ?? false,
    profileUri: data?.streamerChannelInfo.channelProfileImg,
    isLoading,
    follow: usePostStreamChannelFollowMutation(channelId),
    unfollow: useDeleteStreamChannelFollowMutation(channelId),
  };
}
