import type { StyleProp, ViewStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';

interface OutsideProps {
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}

/**
 * The area around an alert or a layer, where a press closes it. For fingers alone: the keyboard and screen readers have
 * a button for that, and would find an element without a name here.
 */
export const Outside = ({ onPress, style }: OutsideProps) => (
  <View
    accessible={false}
    onStartShouldSetResponder={() => true}
    onResponderRelease={onPress}
    style={[StyleSheet.absoluteFill, style]}
  />
);
