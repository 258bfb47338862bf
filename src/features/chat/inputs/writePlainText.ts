export interface PlainTextEvents {
  onClikSendButton?: (text: string) => void;
  onCheckExistTextValue?: (hasText: boolean) => void;
}

/** What an input row does with its text, which `setText` keeps. Blanks alone are nothing to send. */
export function writePlainText(text: string, setText: (text: string) => void, events: PlainTextEvents) {
  const isEmpty = !text.trim();
  const change = (newText: string) => {
    setText(newText);
    events.onCheckExistTextValue?.(newText !== '');
  };
  const send = () => {
    if (isEmpty) return;
    events.onClikSendButton?.(text);
    change('');
  };
  return { isEmpty, change, send };
}
