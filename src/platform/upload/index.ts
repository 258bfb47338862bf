import { File } from 'expo-file-system';
import type { ToFilePart } from './types';

/** Expo's `fetch` takes a part by its `name`, `type` and `bytes`, and reads the file only while it sends. */
export const toFilePart: ToFilePart = async ({ uri, type, name }) =>
  ({ name, type, bytes: () => new File(uri).bytes() }) as unknown as Blob;
