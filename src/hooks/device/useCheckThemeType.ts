import { useEffect } from 'react';
import { storage } from '@/platform/storage';
import { useThemeStore } from '@/stores/useThemeStore';

/** Brings back the colours that the member chose; dark until somebody chooses. */
export function useCheckThemeType() {
  useEffect(() => {
    void storage.get('theme').then((stored) => {
      useThemeStore.getState().setThemeType(stored === 'light' ? 'light' : 'dark');
    });
  }, []);
}
