import Svg, { Circle, Path, Rect } from 'react-native-svg';
import { useTheme } from '@/design/useTheme';

export type CheckboxType = 'square' | 'line' | 'circle';

interface CheckboxIconProps {
  type?: CheckboxType;
  value?: boolean;
}

export function CheckboxIcon({ type, value = false }: CheckboxIconProps) {
  const { theme } = useTheme();
  if (!type) return null;
  const ground = {
    fill: theme[value ? 'accent/accentPrimary' : 'container/ctnBgSecondary'],
    // Some sheets of the light theme have the same colour as an empty mark, which needs this edge there.
    stroke: theme[value ? 'accent/accentPrimary' : 'stroke/strokePrimary'],
  };
  return (
    <Svg width={20} height={20} viewBox="0 0 20 20" fill="none">
      {type === 'circle' && <Circle {...ground} cx={10} cy={10} r={9.5} />}
      {(type === 'square' || (type === 'line' && value)) && (
        <Rect {...ground} x={0.5} y={0.5} width={19} height={19} rx={5.5} />
      )}
      {type === 'line' && !value && (
        <Rect x={1} y={1} width={18} height={18} rx={5} stroke={theme['stroke/strokeSecondary']} strokeWidth={2} />
      )}
      {value && (
        <Path
          d="M6 10.1L9.1 13L14 7"
          stroke={theme['fill/fillInverse']}
          strokeWidth={2}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
      )}
    </Svg>
  );
}
