import type { RefObject } from 'react';
import type { View } from 'react-native';
import { findNodeHandle } from 'react-native';

/** The number by which native modules know a view; null while it isn't drawn. */
export const getViewHandle = (view: RefObject<View | null>) => findNodeHandle(view.current);
