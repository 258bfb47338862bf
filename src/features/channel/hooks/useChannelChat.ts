import { useEffect, useEffectEvent } from 'react';
import type { MyChannelRelatedInfo } from '@/api/records/channel';
import { useEmoticonInput } from '@/features/chat/chatInput';
import { useChatRoom } from '@/features/chat/chatRoom';
import { useChatVisit } from '@/features/chat/useChatVisit';
import { useIsInFront } from '@/hooks/useIsInFront';
import { backKey } from '@/platform/backKey';
import { useIsSignedIn, useUserStore } from '@/stores/useUserStore';
import { useChannelLogin } from './useChannelLogin';

export interface ChannelChatOptions {
  channelId: string;
  isViewer: boolean;
  /** What the member is to the channel; missing until it is known. */
  relation?: MyChannelRelatedInfo;
  /** Half-typed lines by member. They outlast the caller, which goes for another tab and for an open stream. */
  drafts: Map<number | undefined, string>;
}

/** Joins the chat on a channel's page for as long as the caller is mounted. */
export function useChannelChat({ channelId, isViewer, relation, drafts }: ChannelChatOptions) {
  const checkLogin = useChannelLogin();
  const isSignedIn = useIsSignedIn();
  const { onChatSubmit } = useChatVisit({ channelId });
  const input = useEmoticonInput({ channelId });
  const member = useUserStore(({ userInfo }) => userInfo?.userNumber);
  const keepDraft = () => {
    // After a sign-out the editor may still get the member's text back, which the next one must not find.
    if (member) drafts.set(member, input.acceptedHtml.current);
  };
  const room = useChatRoom({
    channelId,
    relation: {
      isStreamer: !isViewer,
      isBanChat: relation?.isBanChat ?? false,
      isAgreeChatRule: relation?.isAgreeChatRule ?? false,
    },
    async onCheckLoginUser() {
      checkLogin({ onLogin: () => undefined });
      return isSignedIn;
    },
  });

  const closeEmoticons = useEffectEvent(() => {
    input.onChatTouch();
    return true;
  });
  const takesBackKey = useIsInFront() && input.isEmoticonKeyboard;
  useEffect(() => (takesBackKey ? backKey.addHandler(() => closeEmoticons()) : undefined), [takesBackKey]);

  return {
    ...room,
    input,
    // Whoever is banned from the chat reads that, which a text would hide.
    initialHtml: relation?.isBanChat ? '' : drafts.get(member),
    onChange(html: string) {
      input.onChangeEmoticon(html);
      keepDraft();
    },
    onChatSubmit() {
      input.submitText(onChatSubmit);
      // The editor reports later that it is empty, and not at all if the tab goes at once.
      keepDraft();
    },
  };
}
