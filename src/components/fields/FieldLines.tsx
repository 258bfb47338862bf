import type { ReactNode } from 'react';
import { useWhenReleased } from '@/platform/mouse';

/** The lines under a field. They come and go between presses, since they move what lies below. */
export const FieldLines = ({ children }: { children?: ReactNode }) => useWhenReleased(children);
