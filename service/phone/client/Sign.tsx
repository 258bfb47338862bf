import type { CSSProperties } from 'react';
import type { IconName } from './Icon';
import { drawings } from './Icon';

/** The drawing as a mask. Its grid has room for an icon, or for the time. */
const toStyle = (drawing: string) => {
  const picture = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 72 24">${drawing}</svg>`;
  return { '--shape': `url("data:image/svg+xml,${encodeURIComponent(picture)}")` } as CSSProperties;
};

const toLines = (name: IconName) =>
  `<path d="${drawings[name]}" fill="none" stroke="#000" stroke-width="2" stroke-linecap="round" stroke-linejoin="round"/>`;

const toLetters = (text: string) =>
  `<text y="12" dominant-baseline="central" font-family="system-ui" font-size="17" font-weight="600">${text}</text>`;

/** An icon that the system draws over the application. */
export const Sign = ({ name }: { name: IconName }) => <i className="sign icon" style={toStyle(toLines(name))} />;

/** The same for the time. */
export const TimeSign = ({ time }: { time: string }) => (
  <span className="sign" style={toStyle(toLetters(time))}>
    {time}
  </span>
);
