import { useQueryClient } from '@tanstack/react-query';
import { useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useGetChannelChatRuleQuery, usePatchChatRuleMutation } from '@/api/queries/chat';
import { toFailureText } from '@/api/toFailureText';
import type { SheetHandle } from '@/components/sheets/Sheet';
import { useToast } from '@/design/toast/useToast';
import { useStableHandlers } from '@/hooks/useStableHandlers';
import { useUserStore } from '@/stores/useUserStore';
import type { ChatTextKind } from './chatTexts';
import { chatTexts } from './chatTexts';
import { useUnsavedQuestion } from './useUnsavedQuestion';

interface Draft {
  textValue: string;
  exposureStatus: boolean;
}

/**
 * The editor of one of the chat's texts. It shows what the server has until the streamer changes something; from then on
 * a late answer of the server leaves it alone, so that what is seen is what is saved.
 */
export function useChatTextEditor(kind: ChatTextKind) {
  const { t } = useTranslation();
  const { addToast } = useToast();
  const client = useQueryClient();
  const sheet = useRef<SheetHandle>(null);
  const channelId = useUserStore(({ channel }) => channel?.channelId);
  const { data: saved } = useGetChannelChatRuleQuery(channelId);
  const [draft, setDraft] = useState<Draft>();
  const { text, flag, limit } = chatTexts[kind];
  const shown = draft ?? { textValue: saved?.[text] ?? '', exposureStatus: saved?.[flag] ?? false };
  const sent = useRef<Draft>(undefined);
  const renderQuestion = useUnsavedQuestion(draft !== undefined);

  const { closeSaved } = useStableHandlers({
    /** The sheet stays open for what was typed since the press on "Save". */
    closeSaved() {
      if (draft === sent.current) sheet.current?.close();
    },
  });
  const patch = usePatchChatRuleMutation({
    // An earlier visit's text, still on its way, would otherwise replace the next one.
    mutationKey: ['chat-text', channelId, kind],
    async onSuccess() {
      await client.invalidateQueries({ queryKey: ['channel-chat-rule'] });
      closeSaved();
      addToast({ message: t('broadcast.chatSettingSaveSuccessToastMsg') });
    },
    onError: (error) => addToast({ message: toFailureText(error) }),
  });

  return {
    /** What viewers see now. */
    isExposed: saved?.[flag] ?? false,
    open: () => sheet.current?.present(),
    renderQuestion,
    editor: {
      ref: sheet,
      ...shown,
      isSaving: patch.isPending,
      onDismiss: () => setDraft(undefined),
      onChangeText(textValue: string) {
        if (textValue.length === limit) {
          addToast({ message: t('broadcast.chatSettingTextLengthLimitToastMsg', { length: limit }) });
        }
        if (textValue.length <= limit) setDraft({ ...shown, textValue });
      },
      onToggleExposureStatus: (exposureStatus: boolean) => setDraft({ ...shown, exposureStatus }),
      onSave() {
        // A sheet that closes after its text was saved still takes presses.
        if (patch.isSuccess && draft === sent.current) return closeSaved();
        sent.current = shown;
        setDraft(shown);
        patch.mutate({ [flag]: shown.exposureStatus, [text]: shown.textValue });
      },
    },
  };
}
