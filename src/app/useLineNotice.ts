import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { useToast } from '@/design/toast/useToast';
import { onLostWrite } from '@/stores/lostWrites';
import { useIsLineAwaited, useWaitingWrites } from '@/stores/useWaitingWrites';

/** Shows a notice while something that was sent waits for the line, and when it is lost. */
export function useLineNotice() {
  const { t } = useTranslation();
  const { addToast, removeToast } = useToast();
  const isWaiting = useIsLineAwaited();
  const message = t('membership.problem');

  useEffect(() => {
    if (!isWaiting) return undefined;
    const id = addToast({ message, isAutoClose: false });
    return () => removeToast(id);
  }, [isWaiting, message, addToast, removeToast]);

  useEffect(() => {
    let id = '';
    return onLostWrite(() => {
      // While another request waits, its notice says the same.
      if (useWaitingWrites.getState().count > 0) return;
      removeToast(id);
      id = addToast({ message });
    });
  }, [message, addToast, removeToast]);
}
