import type { UseMouseGestures } from './types';

/** A phone has fingers. */
export const useMouseGestures: UseMouseGestures = () => undefined;
