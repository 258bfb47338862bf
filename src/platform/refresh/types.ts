import type { ComponentType } from 'react';
import type { RefreshControlProps as ToolkitProps } from 'react-native';

interface RefreshControlProps
  extends Pick<ToolkitProps, 'refreshing' | 'onRefresh' | 'progressViewOffset' | 'style' | 'children'> {
  color: string;
  /** Behind the spinner. iOS shows it on the list itself. */
  backgroundColor: string;
}

/** For the `refreshControl` of a list: pulling it down at its top refreshes it. */
export type RefreshControl = ComponentType<RefreshControlProps>;
