import type { SvgProps } from 'react-native-svg';
import Svg, { Path } from 'react-native-svg';
import type { Drawing } from '@/design/icons/drawing';
import { useTheme } from '@/design/useTheme';

/** An arrow head against a bar, in two colours of the theme. */
const draw = (arrow: string, bar: string): Drawing =>
  function JumpDrawing(props: SvgProps) {
    const { theme } = useTheme();
    const pen = { strokeWidth: 2, strokeLinecap: 'round', strokeLinejoin: 'round' } as const;
    return (
      <Svg width={24} height={24} viewBox="0 0 24 24" fill="none" {...props}>
        <Path d={arrow} stroke={theme['fill/fillPrimary']} {...pen} />
        <Path d={bar} stroke={theme['fill/fillTertiary']} {...pen} />
      </Svg>
    );
  };

const IcoGoTopSm = draw('M6 17L12 11L18 17', 'M6 8H18');
const IcoGoBottomSm = draw('M6 7L12 13L18 7', 'M6 16H18');

export const ButtonTopDownIcon = (type?: 'top' | 'down') => (type === 'down' ? IcoGoBottomSm : IcoGoTopSm);
