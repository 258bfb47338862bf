import type { ToFilePart } from './types';

/** A phone's form data reads the file by itself while it sends; its types don't tell. */
export const toFilePart: ToFilePart = async ({ uri, type, name }) => ({ uri, type, name }) as unknown as Blob;
