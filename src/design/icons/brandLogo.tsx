import { Circle, Path } from 'react-native-svg';
import { darkToken, lightToken } from '../tokens';
import { painted } from './drawing';

/** The word in round strokes; its last letter is a recording light. */
const logo = (letters: string, accent: string) =>
  painted(
    <>
      <Path
        d="M6 6v20M20.5 6L9 16l12 10M31 6v20M40.5 6l9.5 20 9.5-20"
        stroke={letters}
        strokeWidth={6}
        strokeLinecap="round"
        strokeLinejoin="round"
        fill="none"
      />
      <Circle cx={79} cy={16} r={10.5} stroke={accent} strokeWidth={5.5} fill="none" />
      <Circle cx={79} cy={16} r={3.5} fill={accent} />
    </>,
    '0 0 95 32',
  );

export const brandLogo = logo(darkToken['fill/fillFixedLight'], darkToken['accent/accentPrimary']);
export const brandLogoLight = logo(darkToken['fill/fillFixedDark'], lightToken['accent/accentPrimary']);
