import { useState } from 'react';
import type { Question } from '../sheets/CommentQuestion';
import { CommentQuestion } from '../sheets/CommentQuestion';

/** Asks before something that can't be undone. One question at a time: a new one takes the place of the last. */
export function useQuestion(reportButton?: string) {
  const [question, setQuestion] = useState<Question>({ visible: false });
  return {
    ask: (alertType: Question['alertType'], onConfirm: () => void) =>
      setQuestion({ visible: true, alertType, onConfirm }),
    renderQuestion: () => (
      <CommentQuestion
        {...question}
        reportButton={reportButton}
        onClose={() => setQuestion((last) => ({ ...last, visible: false }))}
      />
    ),
  };
}
