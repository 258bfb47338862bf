import { useTranslation } from 'react-i18next';
import type { FirstAnswer } from '@/api/isLost';
import { isLost } from '@/api/isLost';
import { NoResult } from './NoResult';

/** For lists that say nothing when they are empty: one that got lost on its way does. */
export function LostAnswer({ queries }: { queries: FirstAnswer[] }) {
  const { t } = useTranslation();
  return queries.every(isLost) && <NoResult labelNoResult={t('membership.problem')} marginTop={100} />;
}
