import type { ReactElement, Ref } from 'react';
import type { PressableProps, StyleProp, View, ViewStyle } from 'react-native';
import { Pressable, StyleSheet } from 'react-native';
import type { SpokenName } from '@/i18n/spokenNames';
import { useSpokenName } from '@/i18n/useSpokenName';
import { getBrowserProps } from './browserProps';

export interface PressAreaProps extends Omit<PressableProps, 'style'> {
  ref?: Ref<View>;
  style?: StyleProp<ViewStyle>;
  /** Says in the application's language what the control does, where it shows no text. */
  spokenName?: SpokenName;
  /** Phones know no pressed buttons. Take `aria-selected` for the chosen one of a group: browsers call it pressed. */
  'aria-pressed'?: never;
  /** A press doesn't take the cursor out of a text input. */
  keepsFocus?: boolean;
}

function drawArea({ role = 'button', keepsFocus = false, style, ...rest }: PressAreaProps): ReactElement {
  const isControl = Boolean(rest.onPress);
  return (
    <Pressable
      role={isControl || role !== 'button' ? role : undefined}
      tabIndex={isControl ? undefined : -1}
      {...getBrowserProps({ role, keepsFocus, ...rest })}
      {...rest}
      style={[!isControl && styles.still, style]}
    />
  );
}

function NamedArea({ spokenName, ...rest }: PressAreaProps & { spokenName: SpokenName }) {
  const name = useSpokenName(spokenName);
  return drawArea({ ...rest, 'aria-label': rest['aria-label'] ?? name });
}

/**
 * The pressable part of every control. Without an `onPress` it still reacts to a touch, but is announced as no button.
 * One that holds other controls takes another role than "button": browsers allow no button within a button.
 */
export const PressArea = ({ spokenName, ...rest }: PressAreaProps) =>
  // Only named controls listen for a change of the language: a chat has many rows, which need no name.
  spokenName ? <NamedArea {...rest} spokenName={spokenName} /> : drawArea(rest);

const styles = StyleSheet.create({
  still: { cursor: 'auto' },
});
