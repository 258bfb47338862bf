import type { LucideIcon } from 'lucide-react-native';
import type { ComponentType } from 'react';
import type { SvgProps } from 'react-native-svg';

/** What `Icon` can draw. */
export type Drawing = ComponentType<SvgProps>;

export const line = (LucideDrawing: LucideIcon): Drawing =>
  function Line(props) {
    return <LucideDrawing color="#fcfcfd" strokeWidth={1.8} {...props} />;
  };

export const filled = (LucideDrawing: LucideIcon): Drawing =>
  function Filled({ color = '#fcfcfd', ...props }) {
    return <LucideDrawing strokeWidth={1.8} {...props} color={color} fill={color} />;
  };
