/** A picture that the person chose or took. */
export interface PickedImage {
  uri: string;
  /** Media type, such as "image/jpeg". */
  type?: string;
  /** In bytes. */
  fileSize?: number;
}

export interface PickerResult {
  canceled: boolean;
  /** One picture, or none when the person has cancelled. */
  assets: PickedImage[];
}

/** The person doesn't let the application use the camera. */
export class CameraRefusal extends Error {}

/** The browser doesn't let the application have what it draws. */
export class DrawingRefusal extends Error {}

/** Both reject where the phone has no such thing or the person doesn't let the application use it. */
export interface ImagePicker {
  /** The person's photos, at their full size. */
  openLibrary(): Promise<PickerResult>;
  /** The camera, for a small picture. */
  openCamera(): Promise<PickerResult>;
}
