import { useEffect } from 'react';
import { KivoNativeModule } from '@/native/KivoNativeModule';

/** Has a phone that folds report how far it is open, for as long as the caller is mounted. */
export function useFoldReports() {
  useEffect(() => {
    KivoNativeModule.getEventFoldableState?.(true);
    return () => KivoNativeModule.getEventFoldableState?.(false);
  }, []);
}
