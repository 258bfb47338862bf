import type { OnStoredElsewhere } from './types';

/** Never calls the listener: a phone runs the application only once. */
export const onStoredElsewhere: OnStoredElsewhere = () => undefined;

/** Begins the page anew, with what is stored by now. */
export const reloadPage = () => undefined;
