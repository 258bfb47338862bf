import type { ReactNode } from 'react';
import { useRef } from 'react';
import type { StyleProp, TextInput, TextInputProps, ViewStyle } from 'react-native';
import { StyleSheet } from 'react-native';
import { getFont } from '@/design/getFont';
import type { Drawing } from '@/design/icons/drawing';
import { useTheme } from '@/design/useTheme';
import { useFocus } from '@/hooks/useFocus';
import { IsAndroid } from '@/platform/system';
import { FieldArea } from './FieldArea';
import { ForwardTextInput } from './ForwardTextInput';
import { InputIconButton } from './InputIconButton';

export interface TextAreaProps extends Omit<TextInputProps, 'style'> {
  type?: 'filled' | 'outline';
  /** "44" and "48" grow with the text up to 124; "none" is 200 high. */
  size?: '44' | '48' | '104' | 'none';
  style?: StyleProp<ViewStyle>;
  icon?: Drawing;
  onClickIcon?: () => void;
  bottmSheetMode?: boolean;
  /** Stands before the text. */
  children?: ReactNode;
}

export function TextArea({
  type = 'filled',
  size = '44',
  style,
  icon,
  onClickIcon,
  editable = true,
  onFocus,
  onBlur,
  bottmSheetMode = false,
  children,
  ...input
}: TextAreaProps) {
  const { theme } = useTheme();
  const handle = useRef<TextInput>(null);
  const { isFocused, focusEvents } = useFocus({ onFocus, onBlur });
  const isGrowing = size === '44' || size === '48';
  const isAtBottom = size === '48' && bottmSheetMode && IsAndroid;
  const frame =
    type === 'outline'
      ? { borderColor: theme['stroke/strokeSecondary'] }
      : {
          borderColor: theme[isFocused ? 'accent/accentPrimary' : 'container/ctnBgSecondary'],
          backgroundColor: theme['grey/alpha/lightMidAlpha10'],
        };

  return (
    <FieldArea onPress={() => handle.current?.focus()} style={[styles.box, boxes[size], frame, style]}>
      {children}
      <ForwardTextInput
        ref={handle}
        multiline
        editable={editable}
        bottmSheetMode={bottmSheetMode}
        placeholderTextColor={theme[editable ? 'label/labelTertiary' : 'label/labelDisabled']}
        selectionColor={theme['accent/accentPrimary']}
        {...input}
        {...focusEvents}
        style={[
          getFont('body/b_md_r'),
          styles.input,
          isGrowing ? styles.growing : styles.filling,
          isAtBottom && styles.atBottom,
          { color: theme['label/labelPrimary'] },
        ]}
      />
      {icon && <InputIconButton icon={icon} onPress={onClickIcon} style={!isGrowing && styles.iconAtTop} />}
    </FieldArea>
  );
}

const styles = StyleSheet.create({
  box: { flexDirection: 'row', paddingHorizontal: 12, borderWidth: 1, borderRadius: 12 },
  input: { flex: 1, paddingVertical: 8, lineHeight: 20, textAlignVertical: 'top' },
  growing: { alignSelf: 'center', maxHeight: 122 },
  filling: { alignSelf: 'stretch' },
  atBottom: { alignSelf: 'flex-end' },
  iconAtTop: { paddingTop: 8 },
});

const boxes = StyleSheet.create({
  '44': { minHeight: 44, maxHeight: 124, alignItems: 'flex-end' },
  '48': { minHeight: 48, maxHeight: 124, alignItems: 'flex-end' },
  '104': { height: 104, alignItems: 'flex-start' },
  none: { height: 200, alignItems: 'flex-start' },
});
