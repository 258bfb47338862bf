import { useRef } from 'react';
import type { SheetHandle } from '@/components/sheets/Sheet';
import type { ChatUserProfileTarget } from '@/features/chat/chatPanel';
import {
  BottomSheetLiveChatSetting,
  ChatRule,
  ChatUserProfile,
  useChatFreezing,
  useInputStatusType,
} from '@/features/chat/chatRoom';
import type { ChatRuleHandle, ChatUserProfileHandle } from '@/features/chat/chatRoom';
import { useSdkStore } from '@/features/chat/useSdkStore';
import { useLiveInfoStore } from '@/stores/useLiveInfoStore';
import { useLiveOpenLoginModalControls } from './useLiveOpenLoginModalControls';

const { updateLiveInfo } = useLiveInfoStore.getState();
const { resetChatList } = useSdkStore.getState();

/** What presses around the live chat do. The screen calls it once and draws its sheets. */
export function useLiveChat() {
  const userProfile = useRef<ChatUserProfileHandle>(null);
  const chatRule = useRef<ChatRuleHandle>(null);
  const chatSetting = useRef<SheetHandle>(null);
  const isChatTranslation = useLiveInfoStore((state) => state.isChatTranslation);
  const inputStatusType = useInputStatusType();
  const { onCheckLoginUser } = useLiveOpenLoginModalControls();
  const { handleChatFreezing, renderFreezingAlert } = useChatFreezing();

  const handleBottomSheetLiveChatRuleInfo = () => chatRule.current?.present();

  return {
    inputStatusType,
    /** A press on the input while nothing can be typed. */
    handleClickChatInput() {
      if (inputStatusType === 'login') void onCheckLoginUser();
      if (inputStatusType === 'rule') handleBottomSheetLiveChatRuleInfo();
    },
    handleBottomSheetLiveChatUserProfile: (target: ChatUserProfileTarget) => userProfile.current?.present(target),
    handleBottomSheetLiveChatSetting: () => chatSetting.current?.present(),
    handleBottomSheetLiveChatRuleInfo,
    handleChatFreezing,
    renderChatSheets: () => (
      <>
        <ChatUserProfile ref={userProfile} />
        <BottomSheetLiveChatSetting
          ref={chatSetting}
          onClickChatRule={handleBottomSheetLiveChatRuleInfo}
          onClickChatDelete={resetChatList}
          isChatTranslation={isChatTranslation}
          onChangeisChatTranslation={(value) => updateLiveInfo('isChatTranslation', value)}
        />
        <ChatRule ref={chatRule} />
        {renderFreezingAlert()}
      </>
    ),
  };
}
