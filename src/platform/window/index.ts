export { useWindowSize, windowSize } from './dimensions';

/** The window is one of a computer's: wider than high as a rule, and of another size at any time. */
export const isComputerWindow: boolean = false;
