import type { Ref } from 'react';
import { useImperativeHandle, useRef } from 'react';
import type { BlurEvent, StyleProp, TextInput, ViewStyle } from 'react-native';
import { StyleSheet } from 'react-native';
import { getFont } from '@/design/getFont';
import { FieldArea } from '@/design/inputs/FieldArea';
import type { ForwardTextInputProps } from '@/design/inputs/ForwardTextInput';
import { ForwardTextInput } from '@/design/inputs/ForwardTextInput';
import { useTheme } from '@/design/useTheme';
import { useFocus } from '@/hooks/useFocus';
import { keyboard } from '@/platform/keyboard';
import { IsIos } from '@/platform/system';
import { timeWidth } from './timeWidth';
import { writeText } from './writeText';

export interface InputClipTimeHandle {
  /** Shows a text at once, without drawing the field anew: a clip's times follow the finger. */
  onSetNativePropsInput: (text: string) => void;
}

interface InputClipTimeProps extends Omit<ForwardTextInputProps, 'ref' | 'style' | 'value'> {
  ref?: Ref<InputClipTimeHandle>;
  text?: string;
  /** Shows the focus. */
  isFocusLine?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** A field for the length, start or end of a clip. It shows the given text as it is. */
export function InputClipTime({
  ref,
  text = '',
  isFocusLine = true,
  onFocus,
  onBlur,
  style,
  ...rest
}: InputClipTimeProps) {
  const { theme } = useTheme();
  const input = useRef<TextInput>(null);
  const { isFocused, focusEvents } = useFocus({
    onFocus,
    onBlur(event: BlurEvent) {
      onBlur?.(event);
      keyboard.dismiss();
    },
  });

  useImperativeHandle(ref, () => ({ onSetNativePropsInput: (text) => writeText(input.current, text) }), []);

  return (
    <FieldArea
      onPress={() => input.current?.focus()}
      style={[
        styles.frame,
        {
          backgroundColor: theme['action/actHoverQuaternary'],
          borderColor: isFocused && isFocusLine ? theme['accent/accentPrimary'] : 'transparent',
        },
        style,
      ]}
    >
      <ForwardTextInput
        ref={input}
        value={text}
        placeholder="-- : -- . --"
        placeholderTextColor={theme['label/labelTertiary']}
        selectionColor={theme['accent/accentPrimary']}
        {...rest}
        {...focusEvents}
        style={[getFont('body/b_md_r'), styles.input, { color: theme['label/labelSecondary'] }]}
      />
    </FieldArea>
  );
}

const styles = StyleSheet.create({
  frame: {
    alignSelf: 'flex-start',
    height: 32,
    justifyContent: 'center',
    paddingHorizontal: 8,
    borderWidth: 1,
    borderRadius: 8,
  },
  input: {
    textAlign: 'center',
    /** The typeface's own line would push the text out of so low a field. */
    lineHeight: IsIos ? 0 : undefined,
    ...timeWidth,
  },
});
