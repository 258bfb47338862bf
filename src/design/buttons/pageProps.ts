import type { PressAreaProps } from './PressArea';

/** What a page must be told of a control. A phone knows it by itself. */
export const getPageProps = (_area: PressAreaProps): object => ({});
