import { useRef } from 'react';
import type { EditorHandle } from '@/platform/editor/types';
import { useEditorText } from './useEditorText';
import { useEmoticonPanel } from './useEmoticonPanel';

interface Options {
  /** The channel whose subscriber emoticons may stand in the text. */
  channelId: string;
  /** UTF-16 units of the text as it is sent. */
  maxLength: number;
  /** On iOS, from the press to the emoticons, in milliseconds. */
  iosDelay: number;
}

/** What stands behind each input with emoticons: the editor, its text, and the panel in the keyboard's place. */
export function useEmoticonEditor({ channelId, maxLength, iosDelay }: Options) {
  const textAreaRef = useRef<EditorHandle>(null);
  return {
    textAreaRef,
    ...useEditorText(textAreaRef, channelId, maxLength),
    ...useEmoticonPanel(textAreaRef, iosDelay),
  };
}

export type EmoticonEditor = ReturnType<typeof useEmoticonEditor>;
