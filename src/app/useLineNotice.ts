import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { useToast } from '@/design/toast/useToast';
import { onLostWrite } from '@/stores/lostWrites';
import { useWaitingWrites } from '@/stores/useWaitingWrites';

/** Shows a notice while the server can't be reached to ask what became of a sent request, and when one is lost. */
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

  useEffect(() => onLostWrite(() => void addToast({ message })), [message, addToast]);
}
