import type { ApiFailure } from '@/api/records/errors';
import { ToastEventEmitter } from '@/design/toast/ToastEventEmitter';
import { i18n } from '@/i18n/i18n';

export const COMMENT_DELETED = 'CHA30061';

/** The server's codes for a comment or a video that was deleted before the text was sent, and the toast for each. */
const deletions: Partial<Record<string, string>> = {
  [COMMENT_DELETED]: 'vod.vodCommentDeleteToastMsg',
  VOD1000: 'vod.videoDeleteInfoNonContentsText',
  VOD1014: 'vod.videoDeleteInfoNonContentsText',
};

/** Tells the member why the server refused a comment or a reply. Without a code there was no answer, and no refusal. */
export function showRefusal({ code, message }: ApiFailure) {
  if (!code) return;
  const deletion = deletions[code];
  ToastEventEmitter.add({ message: deletion ? i18n.t(deletion) : message });
}
