import type { StyleProp, ViewStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';

interface OutsideProps {
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}

/**
 * Around what lies over a screen: a press beside it closes it. For fingers alone; keys and screen readers have a button
 * for that, and would find a stop without a name here.
 */
export const Outside = ({ onPress, style }: OutsideProps) => (
  <View
    accessible={false}
    onStartShouldSetResponder={() => true}
    onResponderRelease={onPress}
    style={[StyleSheet.absoluteFill, style]}
  />
);
