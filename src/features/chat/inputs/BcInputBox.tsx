import { useRef } from 'react';
import type { TextInput } from 'react-native';
import { StyleSheet, View } from 'react-native';
import { getFont } from '@/design/getFont';
import { Icon } from '@/design/Icon';
import { IcoKeyboard } from '@/design/icons';
import { FieldArea } from '@/design/inputs/FieldArea';
import type { ForwardTextInputProps } from '@/design/inputs/ForwardTextInput';
import { ForwardTextInput } from '@/design/inputs/ForwardTextInput';
import { useTheme } from '@/design/useTheme';
import { useFocus } from '@/hooks/useFocus';

interface BcInputBoxProps extends Omit<ForwardTextInputProps, 'ref' | 'style'> {
  /** "keyboard" shows that icon at the end of the line, "smile" only leaves room for one. */
  inputIconType?: 'smile' | 'keyboard';
}

/** One line of plain text in a pill that is pressed as a whole. */
export function BcInputBox({ inputIconType = 'smile', onFocus, onBlur, ...input }: BcInputBoxProps) {
  const { theme } = useTheme();
  const handle = useRef<TextInput>(null);
  const { isFocused, focusEvents } = useFocus({ onFocus, onBlur });
  const borderColor = isFocused ? theme['accent/accentPrimary'] : 'transparent';
  return (
    <FieldArea
      onPress={() => handle.current?.focus()}
      style={[styles.pill, { borderColor, backgroundColor: theme['grey/alpha/lightMidAlpha10'] }]}
    >
      <ForwardTextInput
        ref={handle}
        placeholderTextColor={theme['label/labelTertiary']}
        selectionColor={theme['accent/accentPrimary']}
        {...input}
        {...focusEvents}
        style={[getFont('body/b_md_r'), styles.input, { color: theme['label/labelPrimary'] }]}
      />
      <View style={styles.end}>{inputIconType === 'keyboard' && <Icon icon={IcoKeyboard} />}</View>
    </FieldArea>
  );
}

const styles = StyleSheet.create({
  pill: { flexDirection: 'row', alignItems: 'center', height: 44, paddingLeft: 16, borderWidth: 1, borderRadius: 999 },
  input: { flex: 1 },
  end: { width: 44, alignItems: 'center' },
});
