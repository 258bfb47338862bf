import type { StyleProp, ViewStyle } from 'react-native';
import { View } from 'react-native';
import type { EmoticonEditor } from '../inputs/useEmoticonEditor';
import { EmoticonKeyboard } from './EmoticonKeyboard';

interface EmoticonPanelProps {
  /** One of `emoticonInputs`. */
  input: Pick<EmoticonEditor, 'isEmoticonKeyboard' | 'panelHeight' | 'onEmoticonPress'>;
  channelId: string;
  isSubscribed?: boolean;
  isBroadcastHorizontalMode?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** The place under an input that the emoticons share with the keyboard. */
export const EmoticonPanel = ({ input, style, ...keyboard }: EmoticonPanelProps) => (
  <View style={[{ height: input.panelHeight }, style]}>
    {input.isEmoticonKeyboard && (
      <EmoticonKeyboard {...keyboard} contentHeight={input.panelHeight} onEmoticonPress={input.onEmoticonPress} />
    )}
  </View>
);
