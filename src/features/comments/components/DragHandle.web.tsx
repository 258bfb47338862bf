import { useEffect, useRef } from 'react';
import { View } from 'react-native';
import type { DragHandleProps } from './DragHandle.types';

/** A browser presses the button that a drag began on, unless the click is caught on its way there. */
export function DragHandle({ isDragged, children }: DragHandleProps) {
  const area = useRef<View>(null);

  useEffect(() => {
    const element = area.current as unknown as HTMLElement;
    const drop = (event: Event) => {
      if (isDragged.current) event.stopPropagation();
    };
    element.addEventListener('click', drop, true);
    return () => element.removeEventListener('click', drop, true);
  }, [isDragged]);

  return <View ref={area}>{children}</View>;
}
