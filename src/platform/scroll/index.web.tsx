import { FlatList, InteractionManager } from 'react-native';
import { HandScrollView } from './HandScrollView';
import type * as Scroll from './types';

/**
 * In a page the toolkit's lists build their next rows when the browser has nothing else to do. On a slow machine that
 * is never while they are scrolled. With a limit, in milliseconds for one go, they build them at once.
 */
InteractionManager.setDeadline(50);

export { HandScrollView };

export const renderScrollComponent: Scroll.RenderScrollComponent = (props) => <HandScrollView {...props} />;

export const HorizontalList: Scroll.HorizontalList = (props) => (
  <FlatList {...props} horizontal renderScrollComponent={renderScrollComponent} />
);

export const getWheelProps: Scroll.GetWheelProps = (onTurn) => ({
  onWheel: ({ deltaY }: WheelEvent) => onTurn(deltaY),
});
