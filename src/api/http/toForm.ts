import { i18n } from '@/i18n/i18n';
import { toFilePart } from '@/platform/upload';
import type { PickedFile } from '@/platform/upload/types';

const isFile = (value: unknown): value is PickedFile => typeof value === 'object' && value !== null && 'uri' in value;

/** A picture that this device can't read is refused before anything is sent. Without a code it would count as lost. */
function refusePicture(error: unknown): never {
  console.warn('picture', String(error));
  throw Object.assign(new Error(i18n.t('accountmanagement.imageValidation')), { code: 'PICTURE' });
}

/** One part for each field that is set, in their order. Null is sent as the text "null", which removes a picture. */
export async function toForm(fields: object): Promise<FormData> {
  const form = new FormData();
  for (const [name, value] of Object.entries(fields)) {
    if (value === undefined) continue;
    form.append(name, isFile(value) ? await toFilePart(value).catch(refusePicture) : String(value));
  }
  return form;
}
