import type { getViewHandle as GetViewHandle } from './getViewHandle';

/** The browser's stand-ins for the native modules need no number: it only tells that the view is drawn. */
export const getViewHandle: typeof GetViewHandle = (view) => (view.current ? 1 : null);
