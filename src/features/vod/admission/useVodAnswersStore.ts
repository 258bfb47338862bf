import { vodView } from '@/features/player/floatingViews';
import { createAlertAnswers } from '@/features/player/createAlertAnswers';

export const { useAnswersStore: useVodAnswersStore, useHasAgreed: useHasAgreedToVod } = createAlertAnswers(vodView);
