import { useEffect, useId, useState } from 'react';
import type { ModalProps } from 'react-native';
import { Modal } from 'react-native';
import { IsIos } from '@/platform/system';

/**
 * Milliseconds until a window that hasn't come up is tried anew. Long enough for a slow phone: a window that is taken
 * away while it still comes up may stay, empty and above everything.
 */
const RETRY = 800;

/** The alerts on the screen. An iPhone has room for one. */
const shownAlerts = new Set<string>();

/**
 * An iPhone drops a window that comes while another one is there or still leaves: a second alert, a sheet to share with,
 * the page of a payment. It doesn't tell when there is room again, so the window is tried until it shows.
 */
export function AlertWindow(props: ModalProps) {
  const id = useId();
  const [tries, setTries] = useState(0);

  useEffect(() => {
    const retry = () => shownAlerts.size === 0 && setTries((count) => count + 1);
    const timer = IsIos ? setInterval(retry, RETRY) : undefined;
    return () => {
      clearInterval(timer);
      shownAlerts.delete(id);
    };
  }, [id]);

  return <Modal key={tries} {...props} onShow={() => shownAlerts.add(id)} />;
}
