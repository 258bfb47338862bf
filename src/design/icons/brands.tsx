import { Path, Rect } from 'react-native-svg';
import { apple, facebook } from './brandPaths';
import { painted } from './drawing';

export const googleMark = painted(
  <>
    <Path
      fill="#ea4335"
      d="M24 9.5c3.5 0 6.7 1.2 9.2 3.6l6.9-6.9C35.9 2.4 30.5 0 24 0 14.6 0 6.5 5.4 2.6 13.2l7.9 6.2C12.4 13.7 17.7 9.5 24 9.5z"
    />
    <Path
      fill="#4285f4"
      d="M47 24.5c0-1.5-.2-3-.4-4.5H24v9h12.9c-.6 3-2.2 5.5-4.7 7.2l7.7 6c4.5-4.2 7.1-10.4 7.1-17.7z"
    />
    <Path fill="#fbbc05" d="M10.5 28.6a14.6 14.6 0 0 1 0-9.2l-7.9-6.2a24 24 0 0 0 0 21.6l7.9-6.2z" />
    <Path
      fill="#34a853"
      d="M24 48c6.5 0 11.9-2.1 15.9-5.8l-7.7-6c-2.2 1.4-5 2.3-8.2 2.3-6.3 0-11.6-4.2-13.5-9.9l-7.9 6.2C6.5 42.6 14.6 48 24 48z"
    />
  </>,
  '-2 -2 52 52',
);

export const appleMark = (color: string) => painted(<Path d={apple} fill={color} />);

export const facebookMark = painted(<Path d={facebook} fill="#0866ff" />);

export const zavaziruvMark = painted(
  <>
    <Rect x="1" y="1" width="22" height="22" rx="6.5" fill="#7076ff" />
    <Path
      d="M7.5 7.5h9l-9 9h9"
      stroke="#fcfcfd"
      strokeWidth={2.6}
      strokeLinecap="round"
      strokeLinejoin="round"
      fill="none"
    />
  </>,
);
