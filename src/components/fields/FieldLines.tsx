import type { ReactNode } from 'react';
import { useWhenReleased } from '@/platform/mouse';

/** The lines under a field. They change only while nothing is pressed, since they move the buttons below. */
export const FieldLines = ({ children }: { children?: ReactNode }) => useWhenReleased(children);
