import { useCallback, useLayoutEffect, useRef, useState } from 'react';
import { useEmoticonInputVodComment } from '@/features/chat/chatInput';
import type { EditorHandle } from '@/platform/editor/types';
import { keyboard } from '@/platform/keyboard';

interface Options {
  /** Whose emoticons may stand in the text. */
  channelId: string;
  /** What the text is written for, and by whom. */
  target: string;
}

/** One editor for many targets: each text stays with the one that it was written for. */
export function useCommentText({ channelId, target }: Options) {
  const input = useEmoticonInputVodComment({ channelId });
  const { textAreaRef, chatValueRef } = input;
  const [existTextValue, setExistTextValue] = useState(false);
  /** As the editor tells them. */
  const [texts] = useState(() => new Map<string, string>());
  const shown = useRef(target);

  const takeEditor = useCallback(
    (editor: EditorHandle | null) => {
      textAreaRef.current = editor;
      setExistTextValue(false);
    },
    [textAreaRef],
  );

  const onChange = (html: string) => {
    texts.set(shown.current, html);
    setExistTextValue(html !== '');
    input.onChangeEmoticon(html);
  };

  useLayoutEffect(() => {
    if (shown.current === target) return;
    shown.current = target;
    const html = texts.get(target) ?? '';
    // The editor on a phone tells of its new text a moment later, when a press may have come.
    onChange(html);
    // A word that isn't finished would otherwise come along.
    textAreaRef.current?.insertClearContent();
    if (html) textAreaRef.current?.insertAtStart(html);
  });

  /** The text stays in the editor, and no longer holds the sheet. */
  const handleKeyboradDismiss = () => {
    keyboard.dismiss();
    input.onChatTouch();
    setExistTextValue(false);
  };

  const onChatInputClear = () => {
    texts.delete(shown.current);
    input.onChatInputClear();
    setExistTextValue(false);
  };

  return {
    input,
    existTextValue,
    takeEditor,
    /** An editor that is drawn in place of another one, as for full screen, goes on with its text. */
    initialHtml: texts.get(target),
    onChange,
    handleKeyboradDismiss,
    onChatInputClear,
    /** Sends the text. What was typed on while the request ran is still to be sent. */
    async submit(send: (text: string) => Promise<unknown>) {
      const text = chatValueRef.current;
      const html = texts.get(target);
      if (!text) return;
      await send(text);
      if (shown.current !== target) {
        if (texts.get(target) === html) texts.delete(target);
        return;
      }
      handleKeyboradDismiss();
      if (chatValueRef.current === text) onChatInputClear();
    },
  };
}
