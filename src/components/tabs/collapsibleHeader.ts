import { createContext, useContext } from 'react';
import type { ScrollViewProps } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';

/** The list of one tab. */
export interface TabList {
  position: SharedValue<number>;
  scrollTo: (position: number) => void;
}

interface CollapsibleHeader {
  /** The height of what lies over the top of each list: the header, and the tabs, which stay. */
  height: number;
  /** How far the header scrolls away: its own height, without the tabs. */
  way: number;
  /** The height of the whole view, header and lists. */
  viewHeight: number;
  /** The scroll position of the shown list. */
  scrollPosition: SharedValue<number>;
  shownIndex: SharedValue<number>;
  refreshControl?: ScrollViewProps['refreshControl'];
  /** Returns the removal. */
  addList: (index: number, list: TabList) => () => void;
}

export const CollapsibleHeaderContext = createContext<CollapsibleHeader | undefined>(undefined);

export function useCollapsibleTabs() {
  const header = useContext(CollapsibleHeaderContext);
  if (!header) throw new Error('Only a list in a `CollapsibleTabView` can move its header.');
  return header;
}
