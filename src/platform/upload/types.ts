/** A file as the pickers give it. */
export interface PickedFile {
  uri: string;
  /** Media type, such as "image/jpeg". */
  type: string;
  name: string;
  /** In pixels, for a picture that is to be sent smaller than others. */
  longestSide?: number;
}

/**
 * Turns a picked picture into what `FormData.append` sends as a file part, with its name and type. What a camera wrote
 * beside a photo stays behind.
 */
export type ToFilePart = (file: PickedFile) => Promise<Blob>;
