import type { Ref } from 'react';
import { useImperativeHandle, useRef } from 'react';
import { usePostChatRuleMutation } from '@/api/queries/chat';
import type { SheetHandle } from '@/components/sheets/Sheet';
import { useToast } from '@/design/toast/useToast';
import { useLiveOpenLoginModalControls } from '@/features/live/hooks/useLiveOpenLoginModalControls';
import { useLiveInfoStore } from '@/stores/useLiveInfoStore';
import { useSdkStore } from '../useSdkStore';
import { BottomSheetLiveChatRuleInfo } from './BottomSheetLiveChatRuleInfo';

export interface ChatRuleHandle {
  /** Does nothing in a channel without a rule. */
  present: () => void;
}

/** The rule of the channel's chat, to read and to agree to. */
export function ChatRule({ ref }: { ref?: Ref<ChatRuleHandle> }) {
  const { addToast } = useToast();
  const { onCheckLoginUser } = useLiveOpenLoginModalControls();
  const sheet = useRef<SheetHandle>(null);
  const chatRule = useSdkStore(({ channelOption }) => channelOption.chatRule ?? '');

  useImperativeHandle(ref, () => ({ present: () => chatRule && sheet.current?.present() }), [chatRule]);

  const agree = usePostChatRuleMutation({
    onSuccess() {
      useLiveInfoStore.getState().updateLiveInfo('isAgreeChatRule', true);
      sheet.current?.close();
    },
    onError: () => addToast({ message: 'server error' }),
  });

  return (
    <BottomSheetLiveChatRuleInfo
      ref={sheet}
      contents={chatRule}
      onClickButton={async () => {
        if (await onCheckLoginUser()) agree.mutate(useLiveInfoStore.getState().channelId);
        else sheet.current?.close();
      }}
    />
  );
}
