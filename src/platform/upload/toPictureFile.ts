import type { PickedImage } from '../imagePicker/types';
import type { PickedFile } from './types';

/** A picked picture as it is sent. The name tells the time alone; what the picture is stands in its type. */
export const toPictureFile = ({ uri, type = '' }: PickedImage): PickedFile => ({ uri, type, name: `${Date.now()}.jpg` });
