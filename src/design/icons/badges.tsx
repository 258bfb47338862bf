import type { ReactNode } from 'react';
import { G, Path, Rect } from 'react-native-svg';
import { darkToken } from '../tokens';
import { painted } from './drawing';
import { numerals } from './numerals';
import { disc, gem, hexagon, rosette } from './solids';

const light = darkToken['fill/fillFixedLight'];
const dark = darkToken['fill/fillFixedDark'];

const medals = [darkToken['yellow/goldYellow600'], darkToken['grey/grey800'], darkToken['brown/wood650']];
const runnerUp = darkToken['grey/spaceGray400'];

/** The numbers that a place can have in a ranking of ten. */
type Place = 1 | 2 | 3 | 4 | 5 | 6 | 7 | 8 | 9 | 10;

const place = (shape: string, number: Place) =>
  painted(
    <>
      <Path d={shape} fill={medals[number - 1] ?? runnerUp} />
      <Path d={numerals[number - 1]} fill={number > 3 ? light : dark} fillRule="evenodd" />
    </>,
  );

export const weeklyPlace = (number: Place) => place(hexagon, number);
export const monthlyPlace = (number: Place) => place(rosette, number);

const star = 'M12 7l1.5 3.1 3.4.5-2.5 2.4.6 3.4-3-1.6-3 1.6.6-3.4-2.5-2.4 3.4-.5z';

const topTen = (shape: string) =>
  painted(
    <>
      <Path d={shape} fill={runnerUp} />
      <Path d={star} fill={light} stroke={light} strokeWidth={1} strokeLinejoin="round" />
    </>,
  );

export const weeklyTopTen = topTen(hexagon);
export const monthlyTopTen = topTen(rosette);

const role = (color: string, sign: ReactNode) =>
  painted(
    <>
      <Rect x="1" y="1" width="22" height="22" rx="6.5" fill={color} />
      {sign}
    </>,
  );

export const streamerBadge = role(
  darkToken['chat/chatStreamer'],
  <Path
    d="M6.5 8h6A1.5 1.5 0 0 1 14 9.5v5a1.5 1.5 0 0 1-1.5 1.5h-6A1.5 1.5 0 0 1 5 14.5v-5A1.5 1.5 0 0 1 6.5 8zM16 11l3-2v6l-3-2z"
    fill={light}
    stroke={light}
    strokeLinejoin="round"
  />,
);

export const managerBadge = role(
  darkToken['chat/chatManager'],
  <Path
    d="M12 5.5l5.5 2v4.5c0 3.4-2.3 5.6-5.5 6.8-3.2-1.2-5.5-3.4-5.5-6.8V7.5z"
    fill={light}
    stroke={light}
    strokeLinejoin="round"
  />,
);

export const vipBadge = role(
  darkToken['color/violet'],
  <G transform="translate(5.5 5.8) scale(0.542)">
    <Path d={gem} fill={light} fillRule="evenodd" />
  </G>,
);

const notice = (color: string, path: string) =>
  painted(
    <>
      <Path d={disc} fill={color} />
      <G transform="translate(6 6) scale(0.5)">
        <Path d={path} stroke={light} strokeWidth={2.6} strokeLinecap="round" strokeLinejoin="round" fill="none" />
      </G>
    </>,
  );

export const giftNotice = notice(
  darkToken['pink/electricPink500'],
  'M12 7v14M20 11v8a2 2 0 0 1-2 2H6a2 2 0 0 1-2-2v-8M7.5 7a1 1 0 0 1 0-5A4.8 8 0 0 1 12 7a4.8 8 0 0 1 4.5-5 1 1 0 0 1 0 5M3 7h18v4H3z',
);

export const memberNotice = notice(
  darkToken['blue/blue600'],
  'M12 12a5 5 0 1 0 0-10 5 5 0 0 0 0 10zM4 21a8 8 0 0 1 16 0',
);

export const managementNotice = notice(
  darkToken['grey/grey400'],
  'M20 13c0 5-3.5 7.5-8 9-4.5-1.5-8-4-8-9V5.5l8-3 8 3zM9 12l2 2 4-4',
);

export const success = painted(
  <>
    <Path d={disc} fill={darkToken.success} />
    <Path
      d="M7.5 12.3l3 3 6-6"
      stroke={light}
      strokeWidth={2}
      strokeLinecap="round"
      strokeLinejoin="round"
      fill="none"
    />
  </>,
);
