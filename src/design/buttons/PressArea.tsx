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
  /** A press leaves the cursor in the text input that it stands in. */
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
 * What every control is pressed by. Without an `onPress` it still shows that it is touched, but is no button.
 * One that holds other controls takes a role other than "button": a browser knows no button within a button.
 */
export const PressArea = ({ spokenName, ...rest }: PressAreaProps) =>
  // The rows of a chat need no name, and so don't listen for another language.
  spokenName ? <NamedArea {...rest} spokenName={spokenName} /> : drawArea(rest);

const styles = StyleSheet.create({
  still: { cursor: 'auto' },
});
