import type { ReactNode, Ref } from 'react';
import { useState } from 'react';
import { useFocus } from '@/hooks/useFocus';
import type { EditorHandle } from '@/platform/editor/types';
import type { InputRowProps } from './InputRow';
import { InputRow } from './InputRow';
import { isBlank } from './isBlank';
import type { TextAreaWebviewProps } from './TextAreaWebview';
import { TextAreaWebview } from './TextAreaWebview';

type BoxProps =
  'placeholder' | 'initialHtml' | 'isEmoticonKeyboard' | 'onInputPress' | 'onChange' | 'onFocus' | 'onBlur';

export interface ChatEmoticonInputProps extends InputRowProps, Pick<TextAreaWebviewProps, BoxProps> {
  /** Only "default", "reply" and "comment" allow typing. For a chat `room/getInputStatusType` says which it is. */
  inputStatusType?: string;
  editable?: boolean;
  isGemButton?: boolean;
  isGemActive?: boolean;
  isStreamer?: boolean;
  inputRef?: Ref<EditorHandle>;
  onChatSubmit?: () => void;
  /** The button that changes between keyboard and emoticons. */
  children?: ReactNode;
}

/** The row under a chat or under comments. */
export function ChatEmoticonInput({
  inputStatusType = 'default',
  editable = true,
  isGemButton = false,
  isGemActive = false,
  isStreamer = false,
  inputRef,
  placeholder,
  initialHtml,
  isEmoticonKeyboard = false,
  onInputPress,
  onChatSubmit,
  onChange,
  onFocus,
  onBlur,
  children,
  ...row
}: ChatEmoticonInputProps) {
  const { isFocused, focusEvents } = useFocus({ onFocus, onBlur });
  const [isEmpty, setIsEmpty] = useState(true);
  const isOpen = editable && ['default', 'reply', 'comment'].includes(inputStatusType);

  const submit = () => {
    if (!isEmpty) onChatSubmit?.();
  };

  return (
    <InputRow
      {...row}
      hasGift={isGemButton && isGemActive && !isStreamer}
      isOpen={isOpen}
      label={placeholder}
      isSending={isFocused || isEmoticonKeyboard}
      isEmpty={isEmpty}
      onSend={submit}
    >
      <TextAreaWebview
        ref={inputRef}
        placeholder={placeholder}
        initialHtml={initialHtml}
        editable={isOpen}
        isEmoticonKeyboard={isEmoticonKeyboard}
        onInputPress={onInputPress}
        onSubmit={submit}
        onChange={(html) => {
          setIsEmpty(isBlank(html));
          onChange?.(html);
        }}
        {...focusEvents}
      >
        {children}
      </TextAreaWebview>
    </InputRow>
  );
}
