import { useTranslation } from 'react-i18next';
import { useFocus } from '@/hooks/useFocus';
import { getInputPlaceholder } from './getInputPlaceholder';

export interface PlainTextEvents {
  onClikSendButton?: (text: string) => void;
  onCheckExistTextValue?: (hasText: boolean) => void;
}

interface Options extends PlainTextEvents {
  text: string;
  setText: (text: string) => void;
  isOpen: boolean;
  /** The `inputStatusType` that the placeholder speaks of. */
  status: string;
  onFocus?: () => void;
}

/** What stands behind an input row for plain text: the props of the row and of its input. Blanks alone aren't sent. */
export function usePlainText({
  text,
  setText,
  isOpen,
  status,
  onFocus,
  onClikSendButton,
  onCheckExistTextValue,
}: Options) {
  const { t } = useTranslation();
  const { isFocused, focusEvents } = useFocus({ onFocus });
  const placeholder = t(getInputPlaceholder(status));
  const isEmpty = !text.trim();

  const change = (newText: string) => {
    setText(newText);
    onCheckExistTextValue?.(newText !== '');
  };
  const send = () => {
    if (isEmpty) return;
    onClikSendButton?.(text);
    change('');
  };

  return {
    row: { isOpen, label: placeholder, isSending: isFocused, isEmpty, onSend: send },
    input: {
      inputValue: text,
      editable: isOpen,
      placeholder,
      isFocused,
      submitBehavior: 'submit',
      onChangeText: change,
      onSubmitEditing: send,
      ...focusEvents,
    },
  } as const;
}
