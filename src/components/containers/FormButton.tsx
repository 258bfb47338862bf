import type { ButtonProps } from '@/design/buttons/Button';
import { Button } from '@/design/buttons/Button';
import { useIsBrowserCramped } from '@/hooks/useIsCramped';
import { useKeyboard } from '@/hooks/useKeyboard';
import { KeyboardSpacer } from './KeyboardSpacer';

interface FormButtonProps extends Pick<ButtonProps, 'text' | 'disabled' | 'onPress'> {
  /** Its place while no keyboard is up. */
  style: ButtonProps['style'];
}

/** The button below a form. It stands on the keyboard, and goes where that leaves room for the field alone. */
export function FormButton({ style, ...button }: FormButtonProps) {
  // The height stays 0 with a hardware keyboard, which covers nothing.
  const isKeyboardUp = useKeyboard().keyboardHeight > 0;
  const isCramped = useIsBrowserCramped();
  return (
    <>
      {!isCramped && (
        <Button {...button} keepsFocus alignSelf="stretch" rounded={!isKeyboardUp} style={!isKeyboardUp && style} />
      )}
      <KeyboardSpacer />
    </>
  );
}
