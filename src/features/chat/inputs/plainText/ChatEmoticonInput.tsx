import type { Ref } from 'react';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import type { TextInput } from 'react-native';
import { useFocus } from '@/hooks/useFocus';
import { EmoticonToggle } from '../../emoticons/EmoticonToggle';
import { getInputPlaceholder } from '../getInputPlaceholder';
import type { InputRowProps } from '../InputRow';
import { InputRow } from '../InputRow';
import type { PlainTextEvents } from '../writePlainText';
import { writePlainText } from '../writePlainText';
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
  const { t } = useTranslation();
  const [isKeyboardIcon, setIsKeyboardIcon] = useState(false);
  const { isFocused, focusEvents } = useFocus({
    onFocus() {
      if (!isEmoticonKeyboard) setIsKeyboardIcon(false);
    },
  });
  const isOpen = editable && inputStatusType === 'default';
  const { isEmpty, change, send } = writePlainText(inputValue, (newText) => onChangeText?.(newText), {
    onClikSendButton,
    onCheckExistTextValue,
  });
  const hasOwnPlaceholder = !['comment', 'reply'].includes(inputStatusType);
  const placeholder = t(getInputPlaceholder(hasOwnPlaceholder ? inputStatusType : 'default'));

  return (
    <InputRow
      {...row}
      hasGift
      isOpen={isOpen}
      label={placeholder}
      isSending={isFocused}
      isEmpty={isEmpty}
      onSend={send}
    >
      <EmoticonTextArea
        ref={inputRef}
        inputValue={inputValue}
        emojiStringMapRef={emojiStringMapRef}
        maxLength={maxLength}
        editable={isOpen}
        placeholder={placeholder}
        isFocused={isFocused}
        submitBehavior="submit"
        onPressIn={onPressIn}
        onChangeText={change}
        onSubmitEditing={send}
        {...focusEvents}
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
