import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import type { AlertProps } from '@/components/alerts/Alert';
import { Alert } from '@/components/alerts/Alert';
import { useBroadcastStore } from '../state/useBroadcastStore';

/** Keys of the texts. */
interface Texts {
  title: string;
  desc?: string;
  /** Asks before it confirms; the others tell something, and every way out confirms it. */
  question?: { yes: string };
}

interface Shown<Type> {
  alertType: Type;
  onConfirm?: () => void;
}

/** One place for several alerts, of which the latest shows. */
export function useStudioAlert<Type extends string>(alerts: Record<Type, Texts>) {
  const { t } = useTranslation();
  const [alert, setAlert] = useState<Shown<Type>>();

  const renderAlert = () => {
    const texts = alert && alerts[alert.alertType];
    const { title = '', desc, question } = texts ?? {};
    const close = () => {
      setAlert(undefined);
      if (!question) alert?.onConfirm?.();
    };
    const answers: AlertProps = question
      ? { buttonType: 'b', yesButtonTitle: t(question.yes), onConfirm: alert?.onConfirm }
      : { buttonType: 'c' };
    return <Alert visible={!!texts} title={title && t(title)} desc={desc && t(desc)} {...answers} onClose={close} />;
  };

  /** No stream starts behind it. */
  const showAlert = (alertType: Type, onConfirm?: () => void) => {
    useBroadcastStore.getState().cancelStart();
    setAlert({ alertType, onConfirm });
  };

  return { showAlert, renderAlert };
}
