import type { ApiFailure } from '../records/errors';

/** For queries whose refusal decides what may be shown: a lost request is sent once more, a refusal is an answer. */
export const retryLost = (failures: number, { code }: ApiFailure) => failures < 1 && !code;
