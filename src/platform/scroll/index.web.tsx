import { FlatList, InteractionManager, VirtualizedList } from 'react-native';
import { HandScrollView } from './HandScrollView';
import type * as Scroll from './types';
import { useIsReadable } from './useIsReadable';

/**
 * In a page the toolkit's lists build their next rows when the browser has nothing else to do. On a slow machine that
 * is never while they are scrolled. With a limit, in milliseconds for one go, they build them at once.
 */
InteractionManager.setDeadline(50);

/**
 * The toolkit turns the wheel around for lists that stand on their head. There are none here, and the browser would wait
 * for its answer before it scrolls any list.
 */
Object.assign(VirtualizedList.prototype, { setupWebWheelHandler() {}, teardownWebWheelHandler() {} });

export { HandScrollView, useIsReadable };

export const hasKeyboardRoom: Scroll.HasKeyboardRoom = false;

export const costlyRows: Scroll.CostlyRows = { windowSize: 5, maxToRenderPerBatch: 1 };

export const renderScrollComponent: Scroll.RenderScrollComponent = (props) => <HandScrollView {...props} />;

export const HorizontalScrollView: Scroll.HorizontalScrollView = (props) => <HandScrollView {...props} horizontal />;

export const HorizontalList: Scroll.HorizontalList = (props) => (
  <FlatList {...props} horizontal renderScrollComponent={renderScrollComponent} />
);

export const getWheelProps: Scroll.GetWheelProps = (onTurn) => ({
  onWheel: ({ deltaY }: WheelEvent) => onTurn(deltaY),
});
