import type { Ref } from 'react';
import { useState } from 'react';
import type { TextInput } from 'react-native';
import { EmoticonToggle } from '../../emoticons/EmoticonToggle';
import type { InputRowProps } from '../InputRow';
import { InputRow } from '../InputRow';
import type { PlainTextEvents } from '../usePlainText';
import { usePlainText } from '../usePlainText';
import type { EmoticonTextAreaProps } from './EmoticonTextArea';
import { EmoticonTextArea } from './EmoticonTextArea';

type TextAreaProps = 'inputValue' | 'emojiStringMapRef' | 'maxLength' | 'onPressIn';

interface ChatEmoticonInputProps extends InputRowProps, PlainTextEvents, Pick<EmoticonTextAreaProps, TextAreaProps> {
  inputRef?: Ref<TextInput>;
  inputStatusType?: string;
  editable?: boolean;
  /** The emoticon keyboard is open. */
  isEmoticonKeyboard?: boolean;
  onChangeText?: (text: string) => void;
  onEmoticonIconPress?: () => void;
  onKeyboardIconPress?: () => void;
}

/** The row under a chat or under comments around the platform's own input. The caller keeps the text. */
export function ChatEmoticonInput({
  inputRef,
  inputValue,
  inputStatusType = 'default',
  editable = true,
  isEmoticonKeyboard = false,
  emojiStringMapRef,
  maxLength,
  onPressIn,
  onChangeText,
  onEmoticonIconPress,
  onKeyboardIconPress,
  onClikSendButton,
  onCheckExistTextValue,
  ...row
}: ChatEmoticonInputProps) {
  const [isKeyboardIcon, setIsKeyboardIcon] = useState(false);
  const { row: state, input } = usePlainText({
    text: inputValue,
    setText: (newText) => onChangeText?.(newText),
    isOpen: editable && inputStatusType === 'default',
    status: ['comment', 'reply'].includes(inputStatusType) ? 'default' : inputStatusType,
    onFocus() {
      if (!isEmoticonKeyboard) setIsKeyboardIcon(false);
    },
    onClikSendButton,
    onCheckExistTextValue,
  });

  return (
    <InputRow {...row} {...state} hasGift>
      <EmoticonTextArea
        {...input}
        ref={inputRef}
        emojiStringMapRef={emojiStringMapRef}
        maxLength={maxLength}
        onPressIn={onPressIn}
      >
        <EmoticonToggle
          isEmoticonIcon={isKeyboardIcon}
          onEmoticonIconPress={() => {
            setIsKeyboardIcon(true);
            onEmoticonIconPress?.();
          }}
          onKeyboardIconPress={() => {
            setIsKeyboardIcon(false);
            onKeyboardIconPress?.();
          }}
        />
      </EmoticonTextArea>
    </InputRow>
  );
}
