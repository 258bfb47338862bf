import { announceLostWrite } from '@/stores/lostWrites';
import type { ApiFailure } from '../records/errors';

/** For the `onError` of a write whose press shows no failure: the person hears that there was no answer. */
export const tellLoss = ({ code }: ApiFailure) => {
  if (!code) announceLostWrite();
};

/** The same for a write whose refusals only the developers' log tells of, under a name. */
export const logFailure = (name: string) => (error: ApiFailure) => {
  console.warn(name, String(error));
  tellLoss(error);
};
