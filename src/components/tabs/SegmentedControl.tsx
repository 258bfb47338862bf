import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';
import Animated, { interpolateColor, useAnimatedStyle, useDerivedValue, withTiming } from 'react-native-reanimated';
import { PressArea } from '@/design/buttons/PressArea';
import { getTextFont } from '@/design/getFont';
import { useTheme } from '@/design/useTheme';

export interface Segment<Value> {
  name: string;
  value: Value;
}

interface SegmentedControlProps<Value> {
  /** The two segments, from left to right. */
  tabs: Segment<Value>[];
  onSelectTab?: (value: Value) => void;
}

interface LabelProps {
  name: string;
  isFirst: boolean;
  /** 0 while the first segment is chosen, 1 for the other. */
  choice: SharedValue<number>;
}

function Label({ name, isFirst, choice }: LabelProps) {
  const { theme } = useTheme();
  const chosen = theme['label/labelPrimary'];
  const other = theme['label/labelTertiary'];
  const color = useAnimatedStyle(
    () => ({ color: interpolateColor(choice.value, [0, 1], isFirst ? [chosen, other] : [other, chosen]) }),
    [isFirst, chosen, other],
  );
  return (
    <Animated.Text allowFontScaling={false} style={[styles.label, color]}>
      {name}
    </Animated.Text>
  );
}

/** The highlight arrives before the labels have changed their colours. */
export function SegmentedControl<Value>({ tabs, onSelectTab }: SegmentedControlProps<Value>) {
  const { theme } = useTheme();
  const [selected, setSelected] = useState(0);
  const place = useDerivedValue(() => withTiming(selected, { duration: 200 }));
  const choice = useDerivedValue(() => withTiming(selected, { duration: 400 }));
  const slide = useAnimatedStyle(() => ({ left: `${place.value * 50}%` }));
  return (
    <View role="tablist" style={[styles.row, { backgroundColor: theme['container/ctnBgQuinary'] }]}>
      <Animated.View style={[styles.half, slide]}>
        <View style={[styles.highlight, { backgroundColor: theme['container/ctnBgSecondaryAlpha90'] }]} />
      </Animated.View>
      {tabs.map(({ name, value }, index) => (
        <PressArea
          key={name}
          role="tab"
          aria-selected={index === selected}
          onPress={() => {
            onSelectTab?.(value);
            setSelected(index);
          }}
          style={styles.segment}
        >
          <Label name={name} isFirst={index === 0} choice={choice} />
        </PressArea>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { width: '100%', height: 48, flexDirection: 'row', borderRadius: 14 },
  half: { position: 'absolute', top: 0, bottom: 0, width: '50%', padding: 4 },
  highlight: { flex: 1, borderRadius: 10 },
  segment: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 15 },
  label: { ...getTextFont('label/lb_sm_sb', 'en-US'), textAlign: 'center' },
});
