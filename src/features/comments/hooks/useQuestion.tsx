import { useState } from 'react';
import type { CommentQuestion } from '../sheets/CommentAlert';
import { CommentAlert } from '../sheets/CommentAlert';

/** Asks before something that can't be undone. One question at a time: a new one takes the place of the last. */
export function useQuestion(reportButton?: string) {
  const [question, setQuestion] = useState<CommentQuestion>({ visible: false });
  return {
    ask: (alertType: CommentQuestion['alertType'], onConfirm: () => void) =>
      setQuestion({ visible: true, alertType, onConfirm }),
    renderQuestion: () => (
      <CommentAlert
        {...question}
        reportButton={reportButton}
        onClose={() => setQuestion((last) => ({ ...last, visible: false }))}
      />
    ),
  };
}
