import { useRef, useState } from 'react';
import { usePostChannelBlockMutation } from '@/api/queries/channels';
import type { SheetHandle } from '@/components/sheets/Sheet';
import type { ChatUserProfileTarget } from '@/features/chat/chatPanel';
import { useChatUserActions } from '@/features/chat/chatRoom';
import { useUserStore } from '@/stores/useUserStore';
import { useBroadcastStore } from '../state/useBroadcastStore';
import { BottomModalChatParticipantProfile } from './BottomModalChatParticipantProfile';
import { BottomSheetChatUserCollectMsg } from './BottomSheetChatUserCollectMsg';
import { useParticipantActions } from './useParticipantActions';
import { useParticipantChannel } from './useParticipantChannel';

const nobody: ChatUserProfileTarget = { id: 0, channelId: '', nickName: '', chatContent: '', logIdentity: '' };

/** Shows the streamer who wrote a message, and what can be done about them. The chat panel draws the returned parts. */
export function useBroadcastChatting() {
  const profile = useRef<SheetHandle>(null);
  const collectedChats = useRef<SheetHandle>(null);
  const ownChannelId = useUserStore(({ channel }) => channel?.channelId ?? '');
  const broadStartDate = useBroadcastStore((state) => state.broadStartDate);
  const [target, setTarget] = useState(nobody);

  const closeProfile = () => profile.current?.close();
  const { follow, unfollow, ...channel } = useParticipantChannel(target.channelId);
  const { isLoading, toggleManager, togglePin, banFromChat, blacklist } = useParticipantActions({ ownChannelId, target });
  const { ask, toggleFollow, askBlock, renderUserAlert } = useChatUserActions({
    texts: 'broadcast',
    streamerChannelId: ownChannelId,
    user: target,
    isFollow: channel.isFollow,
    follow: follow.mutateAsync,
    unfollow: unfollow.mutateAsync,
    block: usePostChannelBlockMutation().mutateAsync,
    onBlocked: closeProfile,
    onBlockLimit: closeProfile,
  });

  return {
    /** Does nothing for the streamer's own messages. */
    handleChatUserProfileModal(target: ChatUserProfileTarget) {
      if (target.channelId === ownChannelId) return;
      setTarget(target);
      profile.current?.present();
    },
    renderBottomModalChatParticipantProfile: () => (
      <BottomModalChatParticipantProfile
        ref={profile}
        {...channel}
        nickName={target.nickName}
        channelId={target.channelId}
        isLoading={channel.isLoading || isLoading}
        onClickFollow={toggleFollow}
        onClickManager={toggleManager}
        onClickMsgPin={togglePin}
        onClickBlockUser={askBlock}
        onClickNoChat={() => ownChannelId && ask('noChatAlertTitle', 'noChatAlertSubTitle', banFromChat)}
        onClickBlacklist={() => ask('blackListAlertTitle', 'blackListAlertSubTitle', blacklist)}
        onClickCollectChat={() => collectedChats.current?.present()}
      />
    ),
    renderBottomSheetChatUserCollectMsg: () => (
      <BottomSheetChatUserCollectMsg
        ref={collectedChats}
        nickName={target.nickName}
        channelId={ownChannelId}
        userChannelId={target.channelId}
        broadStartDate={broadStartDate}
      />
    ),
    renderBroadcastChatAlert: renderUserAlert,
  };
}
