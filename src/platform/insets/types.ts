import type { ReactNode } from 'react';

/** What the system's bars and the rounded screen take from each side, in layout units. */
export interface Insets {
  top: number;
  bottom: number;
  left: number;
  right: number;
}

/** Gives the insets of this moment to `useSafeAreaInsets`, in libraries too. */
export type InsetsProvider = (props: { children: ReactNode }) => ReactNode;
