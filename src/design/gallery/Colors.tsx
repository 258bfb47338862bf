import { StyleSheet, View } from 'react-native';
import { Text } from '../Text';
import { useTheme } from '../useTheme';
import { Section } from './Section';

const isColor = /^(#|rgba)/;
const palette = /^(yellow|grey|blue|red|pink|green|violet|brown)\//;

export function Colors() {
  const { theme } = useTheme();
  const colors = Object.entries(theme).filter(([key, value]) => isColor.test(`${value}`) && !palette.test(key));
  return (
    <Section title="Colours">
      {colors.map(([key, color]) => (
        <View key={key} style={styles.color}>
          <View
            style={[styles.patch, { backgroundColor: color as string, borderColor: theme['stroke/strokeTertiary'] }]}
          />
          <Text type="caption/cp_xs_r" color="label/labelTertiary" style={styles.name} numberOfLines={1}>
            {key.split('/').at(-1)}
          </Text>
        </View>
      ))}
    </Section>
  );
}

const styles = StyleSheet.create({
  color: { width: 84, gap: 4 },
  patch: { height: 32, borderRadius: 8, borderWidth: 1 },
  name: { fontSize: 9, lineHeight: 12 },
});
