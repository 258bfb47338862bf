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
  const ground = theme[value ? 'accent/accentPrimary' : 'container/ctnBgSecondary'];
  return (
    <Svg width={20} height={20} viewBox="0 0 20 20" fill="none">
      {type === 'circle' && <Circle cx={10} cy={10} r={10} fill={ground} />}
      {(type === 'square' || (type === 'line' && value)) && <Rect width={20} height={20} rx={6} fill={ground} />}
      {type === 'line' && !value && (
        <Rect
          x={1}
          y={1}
          width={18}
          height={18}
          rx={5}
          stroke={theme['stroke/strokeSecondary']}
          strokeWidth={2}
        />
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
