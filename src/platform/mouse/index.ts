import type { UseMouseGestures, UseWhenReleased } from './types';

/** A phone has fingers. */
export const useMouseGestures: UseMouseGestures = () => undefined;

export const useWhenReleased: UseWhenReleased = (value) => value;
