import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { showAlert } from '@/platform/alert';
import { imagePicker } from '@/platform/imagePicker';
import type { PickedImage, PickerResult } from '@/platform/imagePicker/types';
import { CameraRefusal, DrawingRefusal } from '@/platform/imagePicker/types';

/** Lets the person choose a picture for whatever needs one. A picker that fails answers null and changes nothing. */
export function useImagePicker() {
  const { t } = useTranslation();
  const [image, setImage] = useState<PickedImage | null>(null);

  const pick = async (open: () => Promise<PickerResult>) => {
    try {
      const result = await open();
      if (result.assets[0]) setImage(result.assets[0]);
      return result;
    } catch (error) {
      console.warn('image picker', String(error));
      const buttons = [{ text: t('common.yesButtonTitle') }];
      if (error instanceof CameraRefusal) {
        showAlert({
          title: t('broadcast.streamCameraPermissionLimitAlertTitle'),
          message: t('broadcast.streamCameraPermissionLimitAlertSubTitle'),
          buttons,
        });
      }
      if (error instanceof DrawingRefusal) {
        showAlert({ title: t('broadcast.broadcastNotSupportSettingAlertTitle'), buttons });
      }
      return null;
    }
  };

  return {
    image,
    openPicker: () => pick(imagePicker.openLibrary),
    openCamera: () => pick(imagePicker.openCamera),
    deleleImage: () => setImage(null),
  };
}
