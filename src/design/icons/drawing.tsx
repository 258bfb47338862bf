import type { LucideIcon } from 'lucide-react-native';
import type { ComponentType, ReactNode } from 'react';
import type { SvgProps } from 'react-native-svg';
import { Path, Svg } from 'react-native-svg';

/** What `Icon` draws. It always gives a colour; a drawing with colours of its own ignores it. */
export type Drawing = ComponentType<SvgProps>;

/** The one stroke weight of all line icons, on their field of 24 by 24. */
const WEIGHT = 1.8;

/** Each icon is a module, which loads when the icon is first drawn. */
type GetLucide = () => LucideIcon;

export const line = (getLucide: GetLucide, addition?: string): Drawing =>
  function Line({ fill = 'none', ...props }) {
    const Lucide = getLucide();
    return (
      <Lucide strokeWidth={WEIGHT} fill={fill} {...props}>
        {addition && <Path d={addition} />}
      </Lucide>
    );
  };

/** For outlines that stay legible when they are filled; the others have a form of their own in `solids.ts`. */
export const filled = (getLucide: GetLucide): Drawing =>
  function Filled(props) {
    const Lucide = getLucide();
    return <Lucide strokeWidth={WEIGHT} {...props} fill={props.color} />;
  };

export const solid = (path: string): Drawing =>
  function Solid({ color, ...props }) {
    return (
      <Svg viewBox="0 0 24 24" {...props} fill={color}>
        <Path d={path} fillRule="evenodd" />
      </Svg>
    );
  };

export const painted = (picture: ReactNode, viewBox = '0 0 24 24'): Drawing =>
  function Painted({ color: _color, fill: _fill, ...props }) {
    return (
      <Svg viewBox={viewBox} {...props}>
        {picture}
      </Svg>
    );
  };

/** For icons that lie on pictures, where white is legible in both themes. */
export const overPicture = (path: string) => painted(<Path d={path} fill="#fcfcfd" fillRule="evenodd" />);
