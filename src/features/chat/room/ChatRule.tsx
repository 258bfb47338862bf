import type { Ref } from 'react';
import { useImperativeHandle, useRef } from 'react';
import { usePostChatRuleMutation } from '@/api/queries/chat';
import { toFailureText } from '@/api/toFailureText';
import type { SheetHandle } from '@/components/sheets/Sheet';
import { useToast } from '@/design/toast/useToast';
import { useSdkStore } from '../useSdkStore';
import { BottomSheetLiveChatRuleInfo } from './BottomSheetLiveChatRuleInfo';
import type { ChatPlace } from './ChatPlace';

export interface ChatRuleHandle {
  /** Does nothing in a channel without a rule. */
  present: () => void;
}

interface Props extends Pick<ChatPlace, 'channelId' | 'onAgreeChatRule' | 'onCheckLoginUser'> {
  ref?: Ref<ChatRuleHandle>;
}

/** The rule of the channel's chat, to read and to agree to. */
export function ChatRule({ ref, channelId, onAgreeChatRule, onCheckLoginUser }: Props) {
  const { addToast } = useToast();
  const sheet = useRef<SheetHandle>(null);
  const chatRule = useSdkStore(({ channelOption }) => channelOption.chatRule ?? '');

  useImperativeHandle(ref, () => ({ present: () => chatRule && sheet.current?.present() }), [chatRule]);

  const agree = usePostChatRuleMutation({
    onSuccess() {
      onAgreeChatRule?.();
      sheet.current?.close();
    },
    onError: (error) => addToast({ message: error.code ? 'server error' : toFailureText(error) }),
  });

  return (
    <BottomSheetLiveChatRuleInfo
      ref={sheet}
      contents={chatRule}
      onClickButton={async () => {
        if (await onCheckLoginUser()) agree.mutate(channelId);
        else sheet.current?.close();
      }}
    />
  );
}
