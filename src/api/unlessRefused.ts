import type { ApiFailure } from './records/errors';

/** For a request whose refusal is an answer too: turns any refusal, or the one with this code, into undefined. */
export const unlessRefused = <Answer>(request: Promise<Answer>, code?: string): Promise<Answer | undefined> =>
  request.catch((failure: ApiFailure) => {
    if (failure.code && (!code || failure.code === code)) return undefined;
    throw failure;
  });
