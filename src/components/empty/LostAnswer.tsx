import { useTranslation } from 'react-i18next';
import type { FirstAnswer } from '@/api/isLost';
import { isLost } from '@/api/isLost';
import { NoResult } from './NoResult';

/** For lists that show nothing when they are empty: tells that the requests of all of them got no answer. */
export function LostAnswer({ queries }: { queries: FirstAnswer[] }) {
  const { t } = useTranslation();
  return queries.every(isLost) && <NoResult labelNoResult={t('membership.problem')} marginTop={100} />;
}
