import { File } from 'expo-file-system';
import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import type { ImagePickerAsset, ImagePickerOptions } from 'expo-image-picker';
import {
  launchCameraAsync,
  launchImageLibraryAsync,
  requestCameraPermissionsAsync,
  UIImagePickerPreferredAssetRepresentationMode,
  UIImagePickerPresentationStyle,
} from 'expo-image-picker';
import { inOwnWindow } from '../appState/ownWindow';
import { toPhotoSize } from './photoSize';
import { toPickerResult } from './toPickerResult';
import type { ImagePicker, PickedImage } from './types';
import { CameraRefusal } from './types';

const options: ImagePickerOptions = {
  mediaTypes: 'images',
  presentationStyle: UIImagePickerPresentationStyle.FULL_SCREEN,
  // An iPhone keeps its photos in a format of its own, which the service doesn't take.
  preferredAssetRepresentationMode: UIImagePickerPreferredAssetRepresentationMode.Compatible,
};

async function shrink(photo: ImagePickerAsset): Promise<PickedImage> {
  const picture = await ImageManipulator.manipulate(photo.uri).resize(toPhotoSize(photo)).renderAsync();
  const { uri } = await picture.saveAsync({ format: SaveFormat.JPEG });
  return { uri, type: 'image/jpeg', fileSize: new File(uri).size };
}

export const imagePicker: ImagePicker = {
  openLibrary: async () => toPickerResult(await inOwnWindow(launchImageLibraryAsync(options))),
  async openCamera() {
    const { granted } = await inOwnWindow(requestCameraPermissionsAsync());
    if (!granted) throw new CameraRefusal('The camera may not be used');
    const { canceled, assets } = await inOwnWindow(launchCameraAsync(options));
    return { canceled, assets: await Promise.all((assets ?? []).map(shrink)) };
  },
};
