import { useQueryClient } from '@tanstack/react-query';
import { useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { useGetChannelChatRuleQuery, usePostChatFixMutation } from '@/api/queries/chat';
import { BottomSheetInfo } from '@/components/sheets/BottomSheetInfo';
import type { SheetHandle } from '@/components/sheets/Sheet';
import { useToast } from '@/design/toast/useToast';
import { PinnedMessage } from '@/features/chat/chatMessages';
import { useSdkStore } from '@/features/chat/useSdkStore';

/** The second field of a message's identity. Fields end with "_", so one within the nickname is written wide. */
const readNickname = (identity = '') => identity.split('_')[1]?.replaceAll('＿', '_') ?? '';

/** The notice and the pinned message of the own chat, as the streamer reads them. */
export function useStudioNotices({ channelId, nickname }: { channelId: string; nickname: string }) {
  const { t } = useTranslation();
  const { addToast } = useToast();
  const client = useQueryClient();
  const { data: rule } = useGetChannelChatRuleQuery(channelId);
  const { chatNotice, pickChatIdentity, pickChatMessage } = useSdkStore(({ channelOption }) => channelOption);
  const notice = useRef<SheetHandle>(null);
  const pinned = useRef<SheetHandle>(null);
  const { mutate, isPending } = usePostChatFixMutation({
    onSuccess() {
      addToast({ message: t('broadcast.chatFixDismissToastMsg') });
      void client.invalidateQueries({ queryKey: ['channel-stream', channelId] });
      pinned.current?.close();
    },
  });

  const unpin = () => {
    if (isPending || !pickChatIdentity || !pickChatMessage) return;
    mutate({ pickChatLogIdentity: pickChatIdentity, pickChatMessage, isFixedChat: false });
  };

  return {
    onClickNotice() {
      if (rule?.isChatNotice || chatNotice) notice.current?.present();
      else addToast({ message: t('broadcast.noNoticeToastMsg') });
    },
    onClickMsgPin() {
      if (pickChatMessage) pinned.current?.present();
      else addToast({ message: t('broadcast.noFixedToastMsg') });
    },
    renderBottomSheetNoticeInfo: () => (
      <BottomSheetInfo
        ref={notice}
        title={t('broadcast.bottomSheetNoticeTtile', { nickname })}
        description={[chatNotice ?? '']}
      />
    ),
    renderBottomSheetFixedMessageInfo: () => (
      <BottomSheetInfo
        ref={pinned}
        title={t('broadcast.bottomSheetFixedMessageTtile', { nickname: readNickname(pickChatIdentity) })}
        description={[<PinnedMessage channelId={channelId} text={pickChatMessage ?? ''} />]}
        showFooterButton
        buttonText={t('broadcast.messageFixedDismissButtonText')}
        onClickButtom={unpin}
      />
    ),
  };
}
