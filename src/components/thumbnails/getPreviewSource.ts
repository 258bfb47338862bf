import { isOwnServer } from '@/api/http/address';
import { instance } from '@/api/http/Api';
import type { VideoSource } from '@/platform/video/types';

/** A stream that is shown as a preview. The own server, and no other, learns which device asks for it. */
export function getPreviewSource(uri: string): VideoSource {
  const clientId = isOwnServer(uri) ? instance.headers['client-id'] : undefined;
  return { uri, headers: clientId ? { 'client-id': clientId } : undefined };
}
