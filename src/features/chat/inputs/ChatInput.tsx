import type { Ref } from 'react';
import { useImperativeHandle, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { EmojiTextArea } from '@/design/inputs/EmojiTextArea';
import { useFocus } from '@/hooks/useFocus';
import { getInputPlaceholder } from './getInputPlaceholder';
import type { InputRowProps } from './InputRow';
import { InputRow } from './InputRow';
import type { PlainTextEvents } from './writePlainText';
import { writePlainText } from './writePlainText';

export interface ChatInputHandle {
  onReset: () => void;
}

interface ChatInputProps extends InputRowProps, PlainTextEvents {
  ref?: Ref<ChatInputHandle>;
  /** "default", "reply" and "comment" allow typing. */
  inputStatusType?: string;
  editable?: boolean;
  maxLength?: number;
  isGemButton?: boolean;
  isGemActive?: boolean;
  isStreamer?: boolean;
}

/** The row under a chat or under comments, for plain text. It keeps the text itself. */
export function ChatInput({
  ref,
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
  const { isEmpty, change, send } = writePlainText(text, setText, { onClikSendButton, onCheckExistTextValue });
  const placeholder = t(getInputPlaceholder(inputStatusType));

  useImperativeHandle(ref, () => ({ onReset: () => setText('') }), []);

  return (
    <InputRow
      {...row}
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
