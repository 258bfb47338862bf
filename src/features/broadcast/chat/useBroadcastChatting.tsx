import { useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Alert } from '@/components/alerts/Alert';
import type { SheetHandle } from '@/components/sheets/Sheet';
import { useToast } from '@/design/toast/useToast';
import type { ChatUserProfileTarget } from '@/features/chat/chatPanel';
import { useUserStore } from '@/stores/useUserStore';
import { useBroadcastStore } from '../state/useBroadcastStore';
import { BottomModalChatParticipantProfile } from './BottomModalChatParticipantProfile';
import { BottomSheetChatUserCollectMsg } from './BottomSheetChatUserCollectMsg';
import { useParticipantActions } from './useParticipantActions';
import { useParticipantChannel } from './useParticipantChannel';

const alerts = {
  CANCEL_FOLLOW: { title: 'broadcast.followCancelAlertTitleMsg', desc: 'broadcast.followCancelAlertDescription' },
  BLOCK_USER: { title: 'broadcast.userBlockAlertTitleMsg', desc: 'broadcast.userBlockAlertDescription' },
  LIMIT_BLOCK_USER: { title: 'broadcast.limitChatReportAlertTitleMsg', desc: undefined },
  NO_CHAT: { title: 'broadcast.noChatAlertTitle', desc: 'broadcast.noChatAlertSubTitle' },
  BLACK_LIST: { title: 'broadcast.blackListAlertTitle', desc: 'broadcast.blackListAlertSubTitle' },
} as const;

const nobody: ChatUserProfileTarget = { id: 0, channelId: '', nickName: '', chatContent: '', logIdentity: '' };

/** What the streamer learns of whoever wrote in the chat, and can do about them. The chat panel draws its parts. */
export function useBroadcastChatting() {
  const { t } = useTranslation();
  const { addToast } = useToast();
  const profile = useRef<SheetHandle>(null);
  const collectedChats = useRef<SheetHandle>(null);
  const ownChannelId = useUserStore(({ channel }) => channel?.channelId ?? '');
  const broadStartDate = useBroadcastStore((state) => state.broadStartDate);
  const [target, setTarget] = useState(nobody);
  const [alertType, setAlertType] = useState<keyof typeof alerts>();

  const closeProfile = () => profile.current?.close();
  const { follow, unfollow, ...channel } = useParticipantChannel(target.channelId, {
    onFollow: () => addToast({ message: t('broadcast.followSuccessToastMsg') }),
    onUnfollow: () => addToast({ message: t('broadcast.followCancelCompleteToastMsg') }),
  });
  const { isLoading, toggleManager, togglePin, block, banFromChat, blacklist } = useParticipantActions({
    ownChannelId,
    target,
    onBlocked: closeProfile,
    onBlockLimit() {
      closeProfile();
      setAlertType('LIMIT_BLOCK_USER');
    },
  });

  const confirmations = {
    CANCEL_FOLLOW: unfollow,
    BLOCK_USER: block,
    LIMIT_BLOCK_USER: undefined,
    NO_CHAT: banFromChat,
    BLACK_LIST: blacklist,
  };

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
        onClickFollow={() => (channel.isFollow ? setAlertType('CANCEL_FOLLOW') : follow())}
        onClickManager={toggleManager}
        onClickMsgPin={togglePin}
        onClickBlockUser={() => setAlertType('BLOCK_USER')}
        onClickNoChat={() => ownChannelId && setAlertType('NO_CHAT')}
        onClickBlacklist={() => setAlertType('BLACK_LIST')}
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
    renderBroadcastChatAlert: () => (
      <Alert
        visible={Boolean(alertType)}
        title={alertType && t(alerts[alertType].title)}
        desc={alertType && alerts[alertType].desc && t(alerts[alertType].desc)}
        buttonType={alertType === 'LIMIT_BLOCK_USER' ? 'c' : 'b'}
        onConfirm={alertType && confirmations[alertType]}
        onClose={() => setAlertType(undefined)}
      />
    ),
  };
}
