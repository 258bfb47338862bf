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

/** The unsent texts by their targets, as the editor's HTML. They outlast the view in which they were typed. */
const texts = new Map<string, string>();

/** One function for each mounted input. It clears the input if that shows the text for the given target. */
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
    // On a phone the editor tells its new text a moment later. A press may come before that.
    onChange(html);
    // Without this, a word that is still being typed would move along to the new target.
    textAreaRef.current?.insertClearContent();
    if (html) textAreaRef.current?.insertAtStart(html);
  });

  /** Puts the keyboard away. The text stays in the editor, but no longer keeps the sheet from closing. */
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
    /** Drops the unsent text that the input shows. */
    onChatInputClear: () => forget(shown.current),
    /** Sends the text. What was typed on while the request ran is still to be sent. */
    async submit(send: (text: string) => Promise<unknown>) {
      const text = chatValueRef.current;
      const html = texts.get(target);
      if (!text) return;
      // The sheet may be closed at once: if the text isn't taken, it is there again when the sheet opens.
      setExistTextValue(false);
      await send(text);
      if (texts.get(target) === html) forget(target);
    },
  };
}
