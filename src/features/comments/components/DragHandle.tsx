import { View } from 'react-native';
import type { DragHandleProps } from './DragHandle.types';

/** A drag takes the touch from the button that it began on. */
export const DragHandle = ({ children }: DragHandleProps) => <View>{children}</View>;
