import { useShallow } from 'zustand/react/shallow';
import { useChatRoom } from '@/features/chat/chatRoom';
import { DirectRoutes } from '@/navigation/routes';
import { useLiveInfoStore } from '@/stores/useLiveInfoStore';
import { useLiveOpenLoginModalControls } from './useLiveOpenLoginModalControls';

const { updateLiveInfo } = useLiveInfoStore.getState();

/** What presses around the live chat do. The screen calls it once and draws its sheets. */
export function useLiveChat() {
  const { onCheckLoginUser, leaveFor } = useLiveOpenLoginModalControls();
  const channelId = useLiveInfoStore((state) => state.channelId);
  const relation = useLiveInfoStore(
    useShallow(({ isStreamer, isBanChat, isAgreeChatRule }) => ({ isStreamer, isBanChat, isAgreeChatRule })),
  );

  return useChatRoom({
    channelId,
    relation,
    onAgreeChatRule: () => updateLiveInfo('isAgreeChatRule', true),
    onCheckLoginUser,
    onChatUserProfilePress: (channelId, channelProfile, channelNickname) =>
      void leaveFor({
        action: 'push',
        navigateName: DirectRoutes.CHANNEL_DETAIL,
        params: { channelId, channelProfile, channelNickname },
      }),
  });
}
