import { useGetStreamChannelInfoQuery } from '@/api/queries/channels';
import { useDeleteStreamChannelFollowMutation, usePostStreamChannelFollowMutation } from '@/api/queries/relations';

interface FollowEvents {
  onFollow?: () => void;
  onUnfollow?: () => void;
}

/** The channel of somebody in the chat, and whether the member follows it. The button turns before the server answers. */
export function useParticipantChannel(channelId: string, { onFollow, onUnfollow }: FollowEvents = {}) {
  const { data, isLoading } = useGetStreamChannelInfoQuery(channelId);
  const followRequest = usePostStreamChannelFollowMutation(channelId, { onSuccess: onFollow });
  const unfollowRequest = useDeleteStreamChannelFollowMutation(channelId, { onSuccess: onUnfollow });
  const isBusy = followRequest.isPending || unfollowRequest.isPending;
  return {
    isFollow: data?.myChannelRelatedInfo.isFollow ?? false,
    profileUri: data?.streamerChannelInfo.channelProfileImg,
    isLoading,
    /** These two do nothing while either is on its way. */
    follow: () => !isBusy && followRequest.mutate(),
    unfollow: () => !isBusy && unfollowRequest.mutate(),
  };
}
