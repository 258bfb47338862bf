import { useEffect, useState } from 'react';
import type { EditorTextAreaProps } from '@/design/inputs/EditorTextArea';
import { EditorTextArea } from '@/design/inputs/EditorTextArea';
import { useFocus } from '@/hooks/useFocus';
import { keyboard } from '@/platform/keyboard';
import type { InputRowProps } from './InputRow';
import { InputRow } from './InputRow';

/** The buttons change so long after the focus, so that the press which took the focus away still hits its button. */
const FOCUS_DELAY = 200;

interface ChatEditorProps
  extends Omit<InputRowProps, 'onClickMoreButton'>, Omit<EditorTextAreaProps, 'isFocused' | 'pointerEvents'> {
  inputStatusType?: string;
  editable?: boolean;
  onChatSubmit?: () => void;
}

/** The row under a chat or under comments, around the caller's own text input. */
export function ChatEditor({
  type,
  imageUri,
  inputStatusType = 'default',
  editable = true,
  onPress,
  onClikGem,
  onChatSubmit,
  onFocus,
  onBlur,
  ...editor
}: ChatEditorProps) {
  const { isFocused: hasFocus, focusEvents } = useFocus({ onFocus, onBlur });
  const [isFocused, setIsFocused] = useState(false);
  const isOpen = editable && inputStatusType === 'default';

  useEffect(() => {
    const timer = setTimeout(() => setIsFocused(hasFocus), FOCUS_DELAY);
    return () => clearTimeout(timer);
  }, [hasFocus]);

  return (
    <InputRow
      type={type}
      imageUri={imageUri}
      hasGift
      isOpen={isOpen}
      label={editor.placeholder}
      isSending={isFocused}
      isEmpty={false}
      onPress={onPress}
      onClikGem={onClikGem}
      onClickMoreButton={() => keyboard.dismiss()}
      onSend={() => onChatSubmit?.()}
    >
      <EditorTextArea
        {...editor}
        isFocused={isFocused}
        pointerEvents={isOpen ? 'auto' : 'none'}
        {...focusEvents}
      />
    </InputRow>
  );
}
