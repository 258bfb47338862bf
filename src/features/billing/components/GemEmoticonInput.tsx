import type { ReactNode, Ref } from 'react';
import type { TextAreaWebviewProps } from '@/features/chat/chatInput';
import { TextAreaWebview } from '@/features/chat/chatInput';
import type { EditorHandle } from '@/platform/editor/types';

interface Props extends Pick<
  TextAreaWebviewProps,
  'placeholder' | 'isEmoticonKeyboard' | 'onChange' | 'onInputPress' | 'onFocus' | 'onBlur'
> {
  inputRef?: Ref<EditorHandle>;
  /** The least height. */
  size?: '44' | '48';
  /** Changes between the keyboard and the emoticons. */
  children?: ReactNode;
}

/** Where the message is written that goes with gems. */
export const GemEmoticonInput = ({ inputRef, size = '48', ...editor }: Props) => (
  <TextAreaWebview {...editor} ref={inputRef} style={{ minHeight: Number(size) }} />
);
