import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { useToast } from '@/design/toast/useToast';
import { useWaitingWrites } from '@/stores/useWaitingWrites';

/** Shows a notice while the outcome of a sent request is unknown, because the server can't be reached to ask for it. */
export function useLineNotice() {
  const { t } = useTranslation();
  const { addToast, removeToast } = useToast();
  const isWaiting = useWaitingWrites(({ count }) => count > 0);
  const message = t('membership.problem');

  useEffect(() => {
    if (!isWaiting) return undefined;
    const id = addToast({ message, isAutoClose: false });
    return () => removeToast(id);
  }, [isWaiting, message, addToast, removeToast]);
}
