import type { Ref } from 'react';
import { useImperativeHandle, useState } from 'react';
import { EmojiTextArea } from '@/design/inputs/EmojiTextArea';
import type { InputRowProps } from './InputRow';
import { InputRow } from './InputRow';
import type { PlainTextEvents } from './usePlainText';
import { usePlainText } from './usePlainText';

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
  const [text, setText] = useState('');
  const { row: state, input } = usePlainText({
    text,
    setText,
    isOpen: editable && ['default', 'reply', 'comment'].includes(inputStatusType),
    status: inputStatusType,
    onClikSendButton,
    onCheckExistTextValue,
  });

  useImperativeHandle(ref, () => ({ onReset: () => setText('') }), []);

  return (
    <InputRow {...row} {...state} hasGift={isGemButton && isGemActive && !isStreamer}>
      <EmojiTextArea {...input} maxLength={maxLength} />
    </InputRow>
  );
}
