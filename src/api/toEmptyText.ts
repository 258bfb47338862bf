import { i18n } from '@/i18n/i18n';
import type { FirstAnswer } from './isLost';
import { isLost } from './isLost';

/** What a list without entries says: `text`, or to check the connection if the answer was lost. */
export const toEmptyText = (query: FirstAnswer | undefined, text: string): string =>
  query && isLost(query) ? i18n.t('membership.problem') : text;
