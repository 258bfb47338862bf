import { useRef } from 'react';
import { View } from 'react-native';
import type { TapAreaProps } from './TapArea.types';

/** A touch that moves so many layout units is a drag. */
const DRAG_DISTANCE = 10;

export function TapArea({ onTap, onDrag, ...rest }: TapAreaProps) {
  const start = useRef({ pageX: 0, pageY: 0 });
  return (
    <View
      {...rest}
      onTouchStart={({ nativeEvent }) => {
        start.current = nativeEvent;
      }}
      // A list that begins to scroll takes the touch away.
      onTouchCancel={onDrag}
      onTouchEnd={({ nativeEvent: { pageX, pageY } }) => {
        const way = Math.hypot(pageX - start.current.pageX, pageY - start.current.pageY);
        if (way < DRAG_DISTANCE) onTap();
        else onDrag?.();
      }}
    />
  );
}
