import type { ReactNode, RefObject } from 'react';

export interface DragHandleProps {
  isDragged: RefObject<boolean>;
  children: ReactNode;
}
