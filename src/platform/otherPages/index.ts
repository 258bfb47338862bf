import type { OnStoredElsewhere } from './types';

/** A phone runs the application once. */
export const onStoredElsewhere: OnStoredElsewhere = () => undefined;

/** Begins the page anew, with what is stored by now. */
export const reloadPage = () => undefined;
