import type { PressAreaProps } from './PressArea';

/** What a browser must be told of a control. A phone knows it by itself. */
export const getBrowserProps = (_area: PressAreaProps): object => ({});
