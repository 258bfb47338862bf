import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Alert } from '@/components/alerts/Alert';
import { endSession } from '@/stores/session';
import { useLiveInfoStore } from '@/stores/useLiveInfoStore';
import { useLiveVisibleStore } from '@/stores/useLiveVisibleStore';

/** Tells a viewer that they may not watch, or were signed out by force. Closing it closes the live view. */
export function LiveStatusAlert() {
  const { t } = useTranslation();
  const isBlock = useLiveInfoStore((state) => state.isBlock);
  const isOffForce = useLiveInfoStore((state) => state.isOffForce);
  const isSuspended = useLiveInfoStore((state) => state.isSuspended);
  const [isRead, setIsRead] = useState(false);

  const getTitle = () => {
    if (isBlock) return 'vod.channelLimitAlertTitle';
    return isSuspended ? 'common.accountOffForceAlertTitle' : 'common.logoutMessage';
  };
  const close = () => {
    setIsRead(true);
    useLiveVisibleStore.getState().setIsLiveVisible(false);
    if (isOffForce) void endSession();
  };

  return <Alert visible={(isBlock || isOffForce) && !isRead} title={t(getTitle())} buttonType="c" onClose={close} />;
}
