import { launchImageLibraryAsync } from 'expo-image-picker';
import { permissions } from '../permissions';
import { checkDrawing } from './checkDrawing';
import { takePhoto } from './takePhoto';
import { toPickerResult } from './toPickerResult';
import type { ImagePicker } from './types';
import { CameraRefusal } from './types';

/** All that is picked but a GIF is drawn anew before it is sent. */
export const imagePicker: ImagePicker = {
  async openLibrary() {
    checkDrawing();
    return toPickerResult(await launchImageLibraryAsync({ mediaTypes: 'images' }));
  },
  async openCamera() {
    checkDrawing();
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
