import { StyleSheet } from 'react-native';
import Animated, { ZoomIn } from 'react-native-reanimated';
import { Text } from '@/design/Text';

/** The numeral of the countdown to a broadcast. Each one springs up anew. */
export const BcStartNumberFrame = ({ count }: { count: number }) => (
  <Animated.View key={count} entering={ZoomIn.duration(250)}>
    <Text type="heading/h_6xl_b" color="label/labelFixedLight" style={styles.numeral}>
      {count}
    </Text>
  </Animated.View>
);

const styles = StyleSheet.create({
  /** Lies over the camera's picture, whatever it shows. */
  numeral: {
    fontSize: 96,
    lineHeight: 116,
    textAlign: 'center',
    textShadowColor: 'rgba(0, 0, 0, 0.5)',
    textShadowOffset: { width: 0, height: 2 },
    textShadowRadius: 12,
  },
});
