import { useEffect, useState } from 'react';
import type { ModalProps } from 'react-native';
import { Modal } from 'react-native';
import { IsIos } from '@/platform/system';

/** Milliseconds until a window that hasn't come up is tried anew. */
const RETRY = 300;

let shownAlerts = 0;

/**
 * An iPhone drops a window that comes while another one is there or still leaves: a second alert, a sheet to share with,
 * the page of a payment. It doesn't tell when there is room again, so the window is tried until it shows.
 */
export function AlertWindow(props: ModalProps) {
  const [isShown, setIsShown] = useState(!IsIos);
  const [tries, setTries] = useState(0);

  useEffect(() => {
    if (isShown) {
      shownAlerts += 1;
      return () => void (shownAlerts -= 1);
    }
    const timer = setInterval(() => shownAlerts === 0 && setTries((count) => count + 1), RETRY);
    return () => clearInterval(timer);
  }, [isShown]);

  return <Modal key={tries} {...props} onShow={() => setIsShown(true)} />;
}
