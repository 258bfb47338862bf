import { Directory, Paths } from 'expo-file-system';
import { IsAndroid } from '../system';
import type { SaveTextFile } from './types';

export const saveTextFile: SaveTextFile = async (name, text) => {
  const folder = IsAndroid ? new Directory('file:///storage/emulated/0/Download') : Paths.document;
  folder.createFile(name, 'text/plain').write(text);
};
