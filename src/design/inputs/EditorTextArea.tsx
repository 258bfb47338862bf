import type { ReactNode, RefObject } from 'react';
import type { TextInput, ViewProps } from 'react-native';
import { View } from 'react-native';
import { IcoKeyboard, IcoSmile } from '@/design/icons';
import type { EmojiTextAreaProps } from './EmojiTextArea';
import { EmojiTextArea } from './EmojiTextArea';

export interface EditorTextAreaProps extends Pick<
  EmojiTextAreaProps,
  'isFocused' | 'placeholder' | 'onFocus' | 'onBlur' | 'onChange'
> {
  textAreaRef?: RefObject<TextInput | null>;
  /** The keyboard is up, so the button offers the emoticons. */
  isKeyboard?: boolean;
  onEmoticonViewPress?: () => void;
  onKeyboardIconPress?: () => void;
  pointerEvents?: ViewProps['pointerEvents'];
  children?: ReactNode;
}

/** A chat input of several lines that changes between keyboard and emoticons. */
export const EditorTextArea = ({
  textAreaRef,
  isKeyboard = false,
  onEmoticonViewPress,
  onKeyboardIconPress,
  pointerEvents,
  children,
  ...input
}: EditorTextAreaProps) => (
  <View style={{ pointerEvents }}>
    {children}
    <EmojiTextArea
      ref={textAreaRef}
      multiline
      icon={isKeyboard ? IcoSmile : IcoKeyboard}
      onClickIcon={isKeyboard ? onEmoticonViewPress : onKeyboardIconPress}
      {...input}
    />
  </View>
);
