import type { getViewHandle as GetViewHandle } from './getViewHandle';

/** The browser's stand-ins for the native modules need none. */
export const getViewHandle: typeof GetViewHandle = () => null;
