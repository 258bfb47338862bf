import type { ReactNode } from 'react';
import { useDeferredValue } from 'react';

/** Draws what stands around a player a moment after it, so that its stream is asked for at once. */
export const AfterPlayer = ({ children }: { children: ReactNode }) => useDeferredValue(true, false) && children;
