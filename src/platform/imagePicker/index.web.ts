import { launchImageLibraryAsync } from 'expo-image-picker';
import { permissions } from '../permissions';
import { takePhoto } from './takePhoto';
import { toPickerResult } from './toPickerResult';
import type { ImagePicker } from './types';
import { CameraRefusal } from './types';

export const imagePicker: ImagePicker = {
  openLibrary: async () => toPickerResult(await launchImageLibraryAsync({ mediaTypes: 'images' })),
  async openCamera() {
    const camera = 'android.permission.CAMERA';
    const answers = await permissions.request([camera]);
    if (answers[camera] !== 'granted') throw new CameraRefusal('The camera may not be used');
    const photo = await takePhoto();
    if (!photo) return { canceled: true, assets: [] };
    return {
      canceled: false,
      assets: [{ uri: URL.createObjectURL(photo), type: photo.type, fileSize: photo.size }],
    };
  },
};
