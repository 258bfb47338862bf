import { useEffect, useState } from 'react';
import { appState } from '@/platform/appState';
import { permissions } from '@/platform/permissions';
import type { PermissionStatus } from '@/platform/permissions/types';

const ALLOWED_PERMISSIONS: Record<PermissionStatus, boolean> = {
  granted: true,
  limited: true,
  unavailable: true,
  blocked: false,
  denied: false,
};

/**
 * Whether the phone lets the application show notifications. The application has no setting of its own: a press on the
 * switch opens the phone's, and on the way back the answer is read again. The question itself is asked once.
 */
export function usePushSetting() {
  const [isPushSetting, setIsPushSetting] = useState<boolean>();

  useEffect(() => {
    let latest = 0;
    const read = async (ask: () => Promise<PermissionStatus>) => {
      const turn = ++latest;
      const answer = await ask().catch((error: unknown) => void console.warn('push error', String(error)));
      if (turn === latest) setIsPushSetting(answer && ALLOWED_PERMISSIONS[answer]);
    };
    void read(permissions.requestNotifications);
    const removeListener = appState.addListener(() => void read(permissions.checkNotifications));
    return () => {
      latest = -1;
      removeListener();
    };
  }, []);

  return {
    isPushSetting,
    /** The phone decides, so the switch never turns by itself. */
    setPushSetting: (_value: boolean) => undefined,
    onSwitchPress: () => {
      permissions.openSettings().catch((error: unknown) => console.warn('phone settings', String(error)));
    },
  };
}
