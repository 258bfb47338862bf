import { createAlertAnswers } from '@/features/player/createAlertAnswers';
import { liveView } from '@/features/player/floatingViews';

export const { useAnswersStore, useHasAgreed } = createAlertAnswers(liveView);
