import type { RefObject } from 'react';
import { useCallback, useEffect, useRef } from 'react';
import type { EditorHandle } from '@/platform/editor/types';
import type { RecentEmoticonEntry } from '../RecentEmoticonEntry';
import { useSubscribeEmoticon } from '../useSubscribeEmoticon';

const IMAGE_STYLE = 'width: 20px; height: 20px; margin-right:3px;';

/** Keeps the text of an editor as it will be sent, and within its length. */
export function useEditorText(editor: RefObject<EditorHandle | null>, channelId: string, maxLength: number) {
  const { parseHtmlContent } = useSubscribeEmoticon({ channelId });
  const chatValueRef = useRef('');
  const acceptedHtml = useRef('');

  // The names of the emoticons may arrive after the first of them has been put in.
  useEffect(() => {
    chatValueRef.current = parseHtmlContent(acceptedHtml.current);
  }, [parseHtmlContent]);

  const onChatInputClear = () => {
    editor.current?.insertClearContent();
    editor.current?.setEditEditorHeight('auto');
  };

  /** The same function each time: a new one would draw all the emoticons anew. */
  const onEmoticonPress = useCallback(
    ({ type, value }: RecentEmoticonEntry) => {
      if (type === 'emoticon') editor.current?.insertImage(value, IMAGE_STYLE);
      else editor.current?.insertText(value);
    },
    [editor],
  );

  return {
    /** What a send hands over: emoticons as tokens, both ends trimmed. */
    chatValueRef,

    /** Refuses a change that makes the text too long, as a whole. */
    onChangeEmoticon(html: string) {
      const text = parseHtmlContent(html);
      if (text.length > maxLength) {
        editor.current?.setContentHTML(acceptedHtml.current);
        return;
      }
      chatValueRef.current = text;
      acceptedHtml.current = html;
    },

    onEmoticonPress,

    onChatInputClear,

    /** Hands the text over and empties the editor. A text that isn't taken stays, and a blank one goes nowhere. */
    submitText(send: (text: string) => boolean) {
      if (chatValueRef.current && send(chatValueRef.current)) onChatInputClear();
    },
  };
}
