import type { Ref } from 'react';
import { useImperativeHandle, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { EmojiTextArea } from '@/design/inputs/EmojiTextArea';
import { useFocus } from '@/hooks/useFocus';
import { getInputPlaceholder } from './getInputPlaceholder';
import type { InputRowProps } from './inputs/InputRow';
import { InputRow } from './inputs/InputRow';

export interface ChatInputHandle {
  onReset: () => void;
}

interface ChatInputProps extends InputRowProps {
  ref?: Ref<ChatInputHandle>;
  /** "default", "reply" and "comment" allow typing. */
  inputStatusType?: string;
  editable?: boolean;
  maxLength?: number;
  isGemButton?: boolean;
  isGemActive?: boolean;
  isStreamer?: boolean;
  onClikSendButton?: (text: string) => void;
  onCheckExistTextValue?: (hasText: boolean) => void;
}

/** The row under a chat or under comments, for plain text. It keeps the text itself. */
export function ChatInput({
  ref,
  type = 'chat',
  inputStatusType = 'default',
  editable = true,
  maxLength,
  isGemButton = false,
  isGemActive = false,
  isStreamer = false,
  onClikSendButton,
  onCheckExistTextValue,
  ...row
}: ChatInputProps) {
  const { t } = useTranslation();
  const [text, setText] = useState('');
  const { isFocused, focusEvents } = useFocus();
  const isOpen = editable && ['default', 'reply', 'comment'].includes(inputStatusType);
  const isEmpty = !text.trim();
  const placeholder = t(getInputPlaceholder(inputStatusType));

  const change = (newText: string) => {
    setText(newText);
    onCheckExistTextValue?.(newText !== '');
  };

  const send = () => {
    if (isEmpty) return;
    onClikSendButton?.(text);
    change('');
  };

  useImperativeHandle(ref, () => ({ onReset: () => setText('') }), []);

  return (
    <InputRow
      {...row}
      type={type}
      hasGift={isGemButton && isGemActive && !isStreamer}
      isOpen={isOpen}
      label={placeholder}
      isSending={isFocused}
      isEmpty={isEmpty}
      onSend={send}
    >
      <EmojiTextArea
        inputValue={text}
        maxLength={maxLength}
        editable={isOpen}
        placeholder={placeholder}
        isFocused={isFocused}
        submitBehavior="submit"
        onChangeText={change}
        onSubmitEditing={send}
        {...focusEvents}
      />
    </InputRow>
  );
}
