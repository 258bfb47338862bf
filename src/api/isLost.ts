import type { ApiFailure } from './records/errors';

/** A query, or the first page of a list. */
export interface FirstAnswer {
  data?: unknown;
  error: ApiFailure | null;
}

/** Whether the first answer was lost, so that nobody knows what there is. A refusal counts as an empty answer. */
export const isLost = ({ data, error }: FirstAnswer): boolean => data === undefined && error !== null && !error.code;
