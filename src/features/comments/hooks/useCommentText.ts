import { useCallback, useEffect, useLayoutEffect, useRef, useState } from 'react';
import { useEmoticonInputVodComment } from '@/features/chat/chatInput';
import { useStableHandlers } from '@/hooks/useStableHandlers';
import type { EditorHandle } from '@/platform/editor/types';
import { keyboard } from '@/platform/keyboard';

interface Options {
  /** Whose emoticons may stand in the text. */
  channelId: string;
  /** What the text is written for, and by whom. */
  target: string;
}

/** What is still to be sent, by its target and as the editor tells it. It outlasts the view that it was typed in. */
const texts = new Map<string, string>();

/** Each clears an input that is there now, if it shows the text for this target. */
const inputs = new Set<(target: string) => void>();

function forget(target: string) {
  texts.delete(target);
  inputs.forEach((clear) => clear(target));
}

/** One editor for many targets: each text stays with the one that it was written for. */
export function useCommentText({ channelId, target }: Options) {
  const input = useEmoticonInputVodComment({ channelId });
  const { textAreaRef, chatValueRef } = input;
  const [existTextValue, setExistTextValue] = useState(false);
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

  const { clear } = useStableHandlers({
    clear(target: string) {
      if (shown.current !== target) return;
      handleKeyboradDismiss();
      input.onChatInputClear();
    },
  });
  useEffect(() => {
    inputs.add(clear);
    return () => void inputs.delete(clear);
  }, [clear]);

  return {
    input,
    existTextValue,
    takeEditor,
    /** An editor that is drawn in place of another one, as for full screen, goes on with its text. */
    initialHtml: texts.get(target),
    onChange,
    handleKeyboradDismiss,
    /** Gives the text up. */
    onChatInputClear: () => forget(shown.current),
    /** Sends the text. What was typed on while the request ran is still to be sent. */
    async submit(send: (text: string) => Promise<unknown>) {
      const text = chatValueRef.current;
      const html = texts.get(target);
      if (!text) return;
      await send(text);
      if (texts.get(target) === html) forget(target);
    },
  };
}
