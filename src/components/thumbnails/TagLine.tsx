import type { ViewProps } from 'react-native';
import { StyleSheet, View } from 'react-native';

/** One line of a card's tags. Those that don't fit wrap out of sight, too far down to take its presses. */
export const TagLine = ({ style, ...rest }: ViewProps) => <View {...rest} style={[styles.line, style]} />;

const styles = StyleSheet.create({
  line: { height: 24, flexDirection: 'row', flexWrap: 'wrap', columnGap: 4, rowGap: 24, overflow: 'hidden' },
});
