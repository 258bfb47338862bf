import type { ReactNode } from 'react';
import { useEffect } from 'react';
import { useInAppListeners } from '@/features/billing/useInAppListeners';
import { useFcm } from '@/hooks/push/useFcm';
import { KivoNativeModule } from '@/native/KivoNativeModule';
import { backKey } from '@/platform/backKey';
import { IsAndroid } from '@/platform/system';
import { useLineNotice } from './useLineNotice';
import { useRestoreLang } from './useRestoreLang';

/** Back leaves the application when neither a sheet nor a screen wants the key. */
function useExitKey() {
  useEffect(() => {
    if (!IsAndroid) return undefined;
    return backKey.addLastHandler(() => {
      KivoNativeModule.requestAppExit?.();
      return true;
    });
  }, []);
}

/** Starts the work that goes on behind all screens. */
export function InitializationProvider({ children }: { children: ReactNode }) {
  useRestoreLang();
  useFcm();
  useInAppListeners();
  useLineNotice();
  useExitKey();
  return children;
}
