import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import type { AlertProps } from '@/components/alerts/Alert';
import { Alert } from '@/components/alerts/Alert';

/** Keys of the texts. */
export interface AlertTexts {
  title: string;
  desc?: string;
  /** Makes the alert a question, which only its answer confirms. Other alerts are confirmed however they are closed. */
  question?: { yes: string };
}

interface Shown<Type> {
  alertType: Type;
  onConfirm?: () => void;
}

interface StudioAlertProps {
  /** Nothing shows without them. */
  texts?: AlertTexts;
  onConfirm?: () => void;
  /** Called on every way out but a question's answer, which calls `onConfirm` alone. */
  onClose: () => void;
}

export function StudioAlert({ texts, onConfirm, onClose }: StudioAlertProps) {
  const { t } = useTranslation();
  const { title = '', desc, question } = texts ?? {};
  const close = () => {
    onClose();
    if (!question) onConfirm?.();
  };
  const answers: AlertProps = question
    ? { buttonType: 'b', yesButtonTitle: t(question.yes), onConfirm }
    : { buttonType: 'c' };
  return <Alert visible={!!texts} title={title && t(title)} desc={desc && t(desc)} {...answers} onClose={close} />;
}

/** One place for several alerts, of which the latest shows. */
export function useStudioAlert<Type extends string>(alerts: Record<Type, AlertTexts>) {
  const [alert, setAlert] = useState<Shown<Type>>();
  const texts = alert && alerts[alert.alertType];
  return {
    showAlert: (alertType: Type, onConfirm?: () => void) => setAlert({ alertType, onConfirm }),
    renderAlert: () => <StudioAlert texts={texts} onConfirm={alert?.onConfirm} onClose={() => setAlert(undefined)} />,
  };
}
