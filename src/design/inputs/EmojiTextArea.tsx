import type { Ref } from 'react';
import { useRef } from 'react';
import type { StyleProp, TextInput, TextInputProps, ViewStyle } from 'react-native';
import { ScrollView, StyleSheet, View } from 'react-native';
import { getFont } from '@/design/getFont';
import type { Drawing } from '@/design/icons/drawing';
import { useTheme } from '@/design/useTheme';
import { ForwardTextInput } from './ForwardTextInput';
import { InputIconButton } from './InputIconButton';

export interface EmojiTextAreaProps extends Omit<TextInputProps, 'style'> {
  ref?: Ref<TextInput>;
  style?: StyleProp<ViewStyle>;
  /** Draws the focus. The caller follows it through `onFocus` and `onBlur`. */
  isFocused?: boolean;
  inputValue?: string;
  icon?: Drawing;
  onClickIcon?: () => void;
}

/** The input of the chat. */
export function EmojiTextArea({
  ref,
  style,
  isFocused = false,
  inputValue,
  maxLength = 200,
  editable = true,
  icon,
  onClickIcon,
  ...input
}: EmojiTextAreaProps) {
  const { theme } = useTheme();
  const scrollView = useRef<ScrollView>(null);
  const isAtEnd = useRef(true);

  return (
    <View style={[styles.box, { backgroundColor: theme['grey/alpha/lightMidAlpha10'] }, style]}>
      <ScrollView
        ref={scrollView}
        bounces={false}
        scrollEventThrottle={16}
        onScroll={({ nativeEvent: { contentOffset, layoutMeasurement, contentSize } }) => {
          isAtEnd.current = contentOffset.y + 1 + layoutMeasurement.height >= contentSize.height;
        }}
        style={styles.scroll}
        contentContainerStyle={styles.content}
      >
        <ForwardTextInput
          ref={ref}
          value={inputValue}
          maxLength={maxLength}
          editable={editable}
          scrollEnabled={false}
          returnKeyType="send"
          returnKeyLabel="send"
          placeholderTextColor={theme[editable ? 'label/labelTertiary' : 'label/labelDisabled']}
          selectionColor={theme['accent/accentPrimary']}
          onContentSizeChange={() => {
            if (isAtEnd.current) scrollView.current?.scrollToEnd({ animated: false });
          }}
          {...input}
          style={[getFont('body/b_md_r'), styles.input, { color: theme['label/labelPrimary'] }]}
        />
      </ScrollView>
      {icon && <InputIconButton icon={icon} onPress={onClickIcon} />}
      <View
        style={[
          styles.outline,
          { borderColor: theme[isFocused ? 'accent/accentPrimary' : 'container/ctnBgSecondary'] },
        ]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    minHeight: 44,
    maxHeight: 124,
    paddingHorizontal: 12,
    borderRadius: 12,
  },
  scroll: { flex: 1, alignSelf: 'stretch' },
  content: { flexGrow: 1, justifyContent: 'center' },
  input: { paddingVertical: 8, lineHeight: 23 },
  outline: { ...StyleSheet.absoluteFill, borderWidth: 1, borderRadius: 12, pointerEvents: 'none' },
});
