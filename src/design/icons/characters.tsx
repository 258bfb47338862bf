import type { ReactNode } from 'react';
import type { SvgProps } from 'react-native-svg';
import { Circle, Ellipse, G, Path, Svg } from 'react-native-svg';
import type { Theme } from '../theme';
import { useTheme } from '../useTheme';
import type { Drawing } from './drawing';
import { gem } from './solids';

/** A small bird with headphones. It takes its colours from the theme, so it looks at home on both grounds. */
const bird = (theme: Theme) => (
  <>
    <Path
      d="M37 78v9h7M51 78v9h7"
      stroke={theme['fill/fillQuaternary']}
      strokeWidth={4}
      strokeLinecap="round"
      strokeLinejoin="round"
      fill="none"
    />
    <Path
      d="M75 35c8 1 14 5 17 12"
      stroke={theme['fill/fillTertiary']}
      strokeWidth={4.5}
      strokeLinecap="round"
      fill="none"
    />
    <Path
      d="M62 16c10 0 17 7 17 16 0 8-4 12-6 18-4 16-14 30-31 30C24 80 12 69 12 56s10-22 23-24c6-1 9-3 12-7 4-6 9-9 15-9z"
      fill={theme['fill/fillCharacterPrimary']}
    />
  </>
);

const face = (theme: Theme) => (
  <>
    <Circle cx={69} cy={30} r={2.8} fill={theme['fill/fillFixedDark']} />
    <Path
      d="M55 33c-3-9 0-18 8-19"
      stroke={theme['accent/accentPrimary']}
      strokeWidth={4}
      strokeLinecap="round"
      fill="none"
    />
    <Ellipse cx={56} cy={36} rx={5.5} ry={7} fill={theme['accent/accentPrimary']} />
  </>
);

const character = (draw: (theme: Theme) => ReactNode): Drawing =>
  function Character({ color: _color, fill: _fill, ...props }: SvgProps) {
    const { theme } = useTheme();
    return (
      <Svg viewBox="0 0 96 96" {...props}>
        {draw(theme)}
      </Svg>
    );
  };

export const lonelyCharacter = character((theme) => (
  <>
    {bird(theme)}
    {face(theme)}
  </>
));

export const gemCharacter = character((theme) => (
  <>
    {bird(theme)}
    {face(theme)}
    <G transform="translate(60 58) scale(1.4)">
      <Path d={gem} fill={theme['accent/accentPrimary']} fillRule="evenodd" />
    </G>
  </>
));

export const boxCharacter = character((theme) => (
  <>
    <Path d="M19 50h58v14H19z" fill={theme['fill/fillQuinary']} />
    <G transform="translate(14 2) scale(0.8)">
      {bird(theme)}
      {face(theme)}
    </G>
    <Path
      d="M17 56L4 63l5 11 8-4zM79 56l13 7-5 11-8-4z"
      fill={theme['fill/fillQuaternary']}
      stroke={theme['fill/fillQuaternary']}
      strokeWidth={2}
      strokeLinejoin="round"
    />
    <Path d="M17 55h62v31a5 5 0 0 1-5 5H22a5 5 0 0 1-5-5z" fill={theme['fill/fillTertiary']} />
    <Circle cx={48} cy={73} r={7} stroke={theme['fill/fillQuaternary']} strokeWidth={4} fill="none" />
    <Circle cx={48} cy={73} r={2} fill={theme['fill/fillQuaternary']} />
  </>
));
