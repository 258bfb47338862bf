import type { ReactNode, Ref, RefObject } from 'react';
import { useRef } from 'react';
import type { TextInput, TextInputProps } from 'react-native';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Text } from '@/design/Text';
import { getFont } from '@/design/getFont';
import { ForwardTextInput } from '@/design/inputs/ForwardTextInput';
import { useTheme } from '@/design/useTheme';
import type { EmojiStringMap } from './ImageConvert';
import { ImageConvert } from './ImageConvert';

export interface EmoticonTextAreaProps extends Omit<TextInputProps, 'style' | 'value'> {
  ref?: Ref<TextInput>;
  inputValue: string;
  emojiStringMapRef: RefObject<EmojiStringMap>;
  /** Draws the focus. The caller follows it through `onFocus` and `onBlur`. */
  isFocused?: boolean;
  /** Stands at the end of the box. */
  children?: ReactNode;
}

/** A line of text with pictures in it: they are drawn over the platform's input, whose own text isn't seen. */
export function EmoticonTextArea({
  inputValue,
  emojiStringMapRef,
  isFocused = false,
  editable = true,
  maxLength = 200,
  placeholder,
  children,
  ...input
}: EmoticonTextAreaProps) {
  const { theme } = useTheme();
  const scrollView = useRef<ScrollView>(null);
  const isAtEnd = useRef(true);
  const textColor = inputValue ? 'label/labelPrimary' : editable ? 'label/labelTertiary' : 'label/labelDisabled';

  return (
    <View
      style={[
        styles.box,
        {
          backgroundColor: theme['grey/alpha/lightMidAlpha10'],
          borderColor: theme[isFocused ? 'accent/accentPrimary' : 'container/ctnBgSecondary'],
        },
      ]}
    >
      <View style={styles.line}>
        <ForwardTextInput
          returnKeyType="send"
          selectionColor={theme['accent/accentPrimary']}
          {...input}
          value={inputValue}
          editable={editable}
          maxLength={maxLength}
          aria-label={placeholder}
          style={[getFont('body/b_md_r'), styles.input]}
        />
        <ScrollView
          ref={scrollView}
          aria-hidden
          horizontal
          showsHorizontalScrollIndicator={false}
          scrollEventThrottle={16}
          onScroll={({ nativeEvent: { contentOffset, layoutMeasurement, contentSize } }) => {
            isAtEnd.current = contentOffset.x + 1 + layoutMeasurement.width >= contentSize.width;
          }}
          onContentSizeChange={() => {
            if (isAtEnd.current) scrollView.current?.scrollToEnd({ animated: false });
          }}
          style={styles.drawing}
          contentContainerStyle={styles.drawn}
        >
          <Text type="body/b_md_r" color={textColor}>
            {inputValue ? <ImageConvert text={inputValue} emojiStringMapRef={emojiStringMapRef} /> : placeholder}
          </Text>
        </ScrollView>
      </View>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { flexDirection: 'row', alignItems: 'flex-end', minHeight: 44, maxHeight: 124, borderWidth: 1, borderRadius: 12 },
  line: { flex: 1, alignSelf: 'stretch', marginHorizontal: 12 },
  input: { flex: 1, color: 'transparent' },
  drawing: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  drawn: { alignItems: 'center' },
});
