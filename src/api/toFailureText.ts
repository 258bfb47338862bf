import { i18n } from '@/i18n/i18n';
import type { ApiFailure } from './records/errors';

/** Why a request failed: in the server's own words or, without an answer, by asking to check the connection. */
export const toFailureText = ({ code, message }: ApiFailure): string => (code ? message : i18n.t('membership.problem'));
