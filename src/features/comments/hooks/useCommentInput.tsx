import { useCallback, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import {
  ChatEmoticonInput,
  EmoticonPanel,
  EmoticonToggle,
  getInputPlaceholder,
  useEmoticonInputVodComment,
} from '@/features/chat/chatInput';
import { useOneAtATime } from '@/hooks/useOneAtATime';
import type { EditorHandle } from '@/platform/editor/types';
import { keyboard } from '@/platform/keyboard';
import { useInsets } from '@/stores/useDeviceStyleStore';
import { useUserStore } from '@/stores/useUserStore';

interface Options {
  /** Whose emoticons may stand in the text. */
  channelId: string;
  isSubscribed: boolean;
  inputStatusType: 'login' | 'comment' | 'reply';
  /** What the input says to somebody who has to sign in first. */
  loginPlaceholder: string;
  /** A press while nothing can be typed. */
  onPress: () => void;
  /** Rejects when the text wasn't taken: then it stays. */
  onSubmit: (text: string, nickName: string) => Promise<unknown>;
}

/** What comments and replies are written with. */
export function useCommentInput({ channelId, isSubscribed, ...options }: Options) {
  const { inputStatusType, loginPlaceholder, onPress, onSubmit } = options;
  const { t } = useTranslation();
  const { bottom } = useInsets();
  const channel = useUserStore((state) => state.channel);
  const input = useEmoticonInputVodComment({ channelId });
  const submitOnce = useOneAtATime();
  const [existTextValue, setExistTextValue] = useState(false);
  const html = useRef('');
  const { textAreaRef, chatValueRef } = input;

  /** An editor that is drawn in place of another one, as for full screen, goes on with its text. */
  const takeEditor = useCallback(
    (editor: EditorHandle | null) => {
      textAreaRef.current = editor;
      if (editor && chatValueRef.current) editor.setContentHTML(html.current);
      else setExistTextValue(false);
    },
    [textAreaRef, chatValueRef],
  );

  /** The text stays in the editor, and no longer holds the sheet. */
  const handleKeyboradDismiss = () => {
    keyboard.dismiss();
    input.onChatTouch();
    setExistTextValue(false);
  };

  const onChatInputClear = () => {
    input.onChatInputClear();
    setExistTextValue(false);
  };

  const submit = async () => {
    const text = input.chatValueRef.current;
    if (!text || !channel?.nickname) return;
    await onSubmit(text, channel.nickname);
    handleKeyboradDismiss();
    // What was typed on while the request ran is still to be sent.
    if (input.chatValueRef.current === text) onChatInputClear();
  };

  return {
    existTextValue,
    isEmoticonKeyboard: input.isEmoticonKeyboard,
    onChatTouch: input.onChatTouch,
    onChatInputClear,
    handleKeyboradDismiss,
    ChatEmoticonInputComponent: () => (
      <ChatEmoticonInput
        type="comment"
        imageUri={channel?.channelProfileImg}
        placeholder={t(inputStatusType === 'login' ? loginPlaceholder : getInputPlaceholder(inputStatusType))}
        inputRef={takeEditor}
        inputStatusType={inputStatusType}
        isEmoticonKeyboard={input.isEmoticonKeyboard}
        onInputPress={input.onInputPress}
        onPress={onPress}
        onChange={(content) => {
          html.current = content;
          setExistTextValue(content !== '');
          input.onChangeEmoticon(content);
        }}
        onChatSubmit={() => void submitOnce(submit)}
      >
        <EmoticonToggle {...input} />
      </ChatEmoticonInput>
    ),
    KeyboardArea: () => (
      <EmoticonPanel
        input={input}
        channelId={channelId}
        isSubscribed={isSubscribed}
        // As the keyboard does, it stands on the window's edge.
        style={{ marginBottom: -Math.min(bottom, input.panelHeight) }}
      />
    ),
  };
}
