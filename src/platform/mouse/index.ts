import type { UseMouseGestures, UseWhenReleased } from './types';

/** Nothing to do on a phone, which has no mouse. */
export const useMouseGestures: UseMouseGestures = () => undefined;

export const useWhenReleased: UseWhenReleased = (value) => value;
