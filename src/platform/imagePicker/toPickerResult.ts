import type { ImagePickerResult } from 'expo-image-picker';
import type { PickerResult } from './types';

export const toPickerResult = ({ canceled, assets }: ImagePickerResult): PickerResult => ({
  canceled,
  assets: (assets ?? []).map(({ uri, mimeType, fileSize }) => ({ uri, type: mimeType, fileSize })),
});
