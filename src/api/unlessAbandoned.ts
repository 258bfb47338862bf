import type { ApiFailure } from './records/errors';

/** The error with which a request ends that nobody waits for any more. */
export class Abandoned extends Error {}

/** Ends as the request does or, if its answer isn't `isAwaited` by then, as abandoned. */
export async function unlessAbandoned<Answer>(request: Promise<Answer>, isAwaited: () => boolean): Promise<Answer> {
  await Promise.allSettled([request]);
  if (!isAwaited()) throw new Abandoned('Its sender is gone');
  return request;
}

/** For who tells of a caught error: an abandoned request is no failure, and is thrown on. */
export function toFailure(error: unknown): ApiFailure {
  if (error instanceof Abandoned) throw error;
  return error as ApiFailure;
}
