import type { ReactNode, Ref } from 'react';
import { useContext } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';
import { getFont } from '@/design/getFont';
import { FieldArea } from '@/design/inputs/FieldArea';
import { useTheme } from '@/design/useTheme';
import { useFocus } from '@/hooks/useFocus';
import { WebviewEditor } from '@/platform/editor';
import type { EditorEvents, EditorHandle, WebviewEditorProps } from '@/platform/editor/types';
import { isComputerWindow } from '@/platform/window';
import { useDeviceStyleStore } from '@/stores/useDeviceStyleStore';
import { InputRoomContext } from './InputRoomContext';

export interface TextAreaWebviewProps extends EditorEvents, Pick<WebviewEditorProps, 'initialHtml'> {
  ref?: Ref<EditorHandle>;
  /** "plain" leaves the frame to its surroundings, and is one line high. */
  type?: 'filled' | 'outline' | 'plain';
  placeholder?: string;
  editable?: boolean;
  /** The emoticons are open. A tap on the text calls `onInputPress` then. */
  isEmoticonKeyboard?: boolean;
  onInputPress?: () => void;
  style?: StyleProp<ViewStyle>;
  /** Stands at the end of the box. */
  children?: ReactNode;
}

const font = getFont('body/b_md_r');

/** One line makes a box of 44, four lines one of 116. */
function getTall(room: number) {
  const lines = Math.floor((room - 20) / font.lineHeight);
  return { paddingVertical: 10, maxHeight: 20 + Math.min(Math.max(lines, 1), 4) * font.lineHeight };
}

/** Shows one whole line at a time, and never parts of two. */
const flat = { paddingVertical: 0, lineHeight: 40, maxHeight: 40 };

/** The box around the editor of chats, comments and messages. */
export function TextAreaWebview({
  ref,
  type = 'filled',
  isEmoticonKeyboard = false,
  onInputPress,
  onFocus,
  onBlur,
  style,
  children,
  ...editor
}: TextAreaWebviewProps) {
  const { theme } = useTheme();
  const room = useContext(InputRoomContext);
  const isFlat = useDeviceStyleStore(({ horizontalMode }) => horizontalMode) || type === 'plain';
  const { isFocused, focusEvents } = useFocus({ onFocus, onBlur });
  const focusColor = theme[type === 'outline' ? 'label/labelTertiary' : 'accent/accentPrimary'];
  const borderColor = isFocused ? focusColor : theme['grey/alpha/lightMidAlpha10'];

  return (
    <View style={[styles.box, type !== 'plain' && { backgroundColor: theme['grey/alpha/lightMidAlpha10'] }, style]}>
      <View
        // A computer's mouse sets the cursor too, from which a cover would keep it.
        onStartShouldSetResponder={() => isComputerWindow && isEmoticonKeyboard}
        onResponderRelease={() => onInputPress?.()}
        style={styles.text}
      >
        <WebviewEditor
          {...editor}
          ref={ref}
          editorStyle={{
            ...font,
            ...(isFlat ? flat : getTall(room)),
            paddingHorizontal: type === 'plain' ? 8 : 12,
            color: theme['label/labelPrimary'],
            placeholderColor: theme['label/labelTertiary'],
            caretColor: theme['accent/accentPrimary'],
          }}
          {...focusEvents}
        />
        {isEmoticonKeyboard && !isComputerWindow && (
          <FieldArea onPress={() => onInputPress?.()} style={StyleSheet.absoluteFill} />
        )}
      </View>
      {children && <View style={styles.end}>{children}</View>}
      {type !== 'plain' && <View style={[styles.outline, { borderColor }]} />}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { flexDirection: 'row', alignItems: 'flex-end', maxHeight: 116, borderRadius: 12 },
  text: { flex: 1, alignSelf: 'center' },
  end: { height: 44, justifyContent: 'center' },
  outline: { ...StyleSheet.absoluteFill, borderWidth: 1, borderRadius: 12, pointerEvents: 'none' },
});
