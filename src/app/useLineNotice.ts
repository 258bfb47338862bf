import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { useToast } from '@/design/toast/useToast';
import { onLostWrite } from '@/stores/lostWrites';
import { useWaitingWrites } from '@/stores/useWaitingWrites';

/** Says why something that was sent takes so long, for as long as there is no line to ask for it, and if it is lost. */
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
