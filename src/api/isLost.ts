import type { ApiFailure } from './records/errors';

/** A query, or the first page of a list. */
export interface FirstAnswer {
  data?: unknown;
  error: ApiFailure | null;
}

/** The first answer never came, so nobody knows what there is. What the server refuses to tell counts as nothing. */
export const isLost = ({ data, error }: FirstAnswer): boolean => data === undefined && error !== null && !error.code;
