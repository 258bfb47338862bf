import { toFilePart } from '@/platform/upload';
import type { PickedFile } from '@/platform/upload/types';

const isFile = (value: unknown): value is PickedFile => typeof value === 'object' && value !== null && 'uri' in value;

/** One part for each field that is set, in their order. A null goes out as the word, which removes a picture. */
export async function toForm(fields: object): Promise<FormData> {
  const form = new FormData();
  for (const [name, value] of Object.entries(fields)) {
    if (value !== undefined) form.append(name, isFile(value) ? await toFilePart(value) : String(value));
  }
  return form;
}
