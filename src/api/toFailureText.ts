import { i18n } from '@/i18n/i18n';
import type { ApiFailure } from './records/errors';

/** What the server says to the person, or that it could not be asked: what a lost request tells is for developers. */
export const toFailureText = ({ code, message }: ApiFailure): string => (code ? message : i18n.t('membership.problem'));
