/** What the owner is asked about a post before it happens. */
export type PostQuestion = 'pin' | 'delete';

/** The keys of the question's texts. */
export function toPostQuestion(kind: PostQuestion, isPinned: boolean, isAnotherPinned: boolean) {
  if (kind === 'delete') {
    return { title: 'channeledit.postAlertDeleteTitle', desc: 'channeledit.postAlertDeleteDescription' };
  }
  if (isPinned) return { title: 'channeledit.postAlertUnPinTitle', desc: 'channeledit.postAlertUnPinDescription' };
  return isAnotherPinned
    ? { title: 'channeledit.postAlertAlreadyPinTitle', desc: 'channeledit.postAlertAlreadyPinDescription' }
    : { title: 'channeledit.postAlertPinTitle', desc: 'channeledit.postAlertPinDescription' };
}
