import type { PickedImage } from '@/platform/imagePicker/types';

const MAX_SIZE = 5 * 1024 * 1024;
const types = ['image/jpeg', 'image/jpg', 'image/png'];

/** Whether a picture may become a profile's. One of unknown size may be small enough, and the server has the last word. */
export const isPictureAllowed = ({ fileSize = 0, type = '' }: PickedImage): boolean =>
  fileSize <= MAX_SIZE && types.includes(type);
