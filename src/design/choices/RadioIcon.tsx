import { StyleSheet } from 'react-native';
import Svg, { Circle } from 'react-native-svg';
import { useTheme } from '@/design/useTheme';

export function RadioIcon({ value = false }: { value?: boolean }) {
  const { theme } = useTheme();
  return (
    <Svg width={20} height={20} viewBox="0 0 20 20" style={styles.icon}>
      <Circle
        cx={10}
        cy={10}
        r={9.5}
        fill={theme[value ? 'accent/accentPrimary' : 'container/ctnBgSecondary']}
        // Some sheets of the light theme have the same colour as an empty mark, which needs this edge there.
        stroke={theme[value ? 'accent/accentPrimary' : 'stroke/strokePrimary']}
      />
      {value && <Circle cx={10} cy={10} r={4} fill={theme['fill/fillInverse']} />}
    </Svg>
  );
}

const styles = StyleSheet.create({
  // A browser would squeeze the icon beside a long text.
  icon: { flexShrink: 0 },
});
